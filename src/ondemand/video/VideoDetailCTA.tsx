import { useTranslation } from 'react-i18next'

import { Button } from '@ui/buttons/Button'
import { PlavernIcon } from '@ui/icons/PlavernIcon'

interface VideoDetailCTAProps {
  hasAccess: boolean
  /** Whether the member may watch is being asked again, as after a purchase. */
  isChecking?: boolean
  onWatch: () => void
  onBuy?: () => void
}

export function VideoDetailCTA({ hasAccess, isChecking, onWatch, onBuy }: VideoDetailCTAProps) {
  const { t } = useTranslation()

  return hasAccess ? (
    <Button leadingIcon={PlavernIcon.PlayFilled_20} onPress={onWatch}>
      {t('Watch now')}
    </Button>
  ) : (
    <Button loading={isChecking} onPress={onBuy}>
      {t('Buy now')}
    </Button>
  )
}
