/*
 * Renders the button that starts a video; what a press does, and whether it can play yet, is up to
 * the caller.
 */
import { useTranslation } from 'react-i18next'

import { Button } from '@ui/buttons/Button'
import { PlavernIcon } from '@ui/icons/PlavernIcon'

export function WatchButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()

  return (
    <Button leadingIcon={PlavernIcon.PlayFilled_20} onPress={onPress}>
      {t('Watch now')}
    </Button>
  )
}
