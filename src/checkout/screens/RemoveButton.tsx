import { useTranslation } from 'react-i18next'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface RemoveButtonProps {
  /** What is removed, where several rows have such a button. */
  name?: string
  onPress: () => void
}

/** The cross at the end of a row. */
export function RemoveButton({ name, onPress }: RemoveButtonProps) {
  const { t } = useTranslation()

  return (
    <Pressable
      aria-label={name ? `${t('Remove')} ${name}` : t('Remove')}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={PlavernIcon.CancelCircleOutline_20} color={COLORS.secondary[400]} />
    </Pressable>
  )
}

// The row is as high as a finger needs; the cross stands at its edge.
const styles = createStyles({
  button: {
    width: SPACES[44],
    height: SPACES[44],
    marginVertical: -12,
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
