/*
 * Draws a round button that floats above the messages. It animates when it is mounted and
 * unmounted, so the parent shows or hides it just by rendering it or not.
 */
import { useTranslation } from 'react-i18next'
import { FadeInDown, FadeOutDown } from 'react-native-reanimated'

import { IconButton } from '@ui/buttons/IconButton'
import { shadowMixin } from '@ui/cards/shadowMixin'
import { ArrowDownIcon } from '@ui/icons/semanticIcons'
import { AnimatedView } from '@ui/primitives/AnimatedView'
import { createStyles } from '@ui/styles/createStyles'

const RISING_MS = 200

/** Leads a member who reads old messages back to the latest ones. */
export function LatestButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()

  return (
    <AnimatedView
      entering={FadeInDown.duration(RISING_MS)}
      exiting={FadeOutDown.duration(RISING_MS)}
      style={styles.place}
    >
      <IconButton
        icon={ArrowDownIcon}
        rounded
        style={styles.shadow}
        onPress={onPress}
        accessibilityLabel={t('Show latest messages')}
      />
    </AnimatedView>
  )
}

/**
 * The absolute position takes the button out of the layout, so the list neither shrinks nor jumps
 * when it comes and goes.
 */
const styles = createStyles({
  place: { position: 'absolute', bottom: 10, alignSelf: 'center' },
  shadow: shadowMixin,
})
