import { useTranslation } from 'react-i18next'
import { FadeIn } from 'react-native-reanimated'

import type { CancellationPenaltyCheck } from '@/api/records/sessionBookings'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { PropertiesSectionItem } from '@ui/notes/PropertiesSectionItem'
import { AnimatedView } from '@ui/primitives/AnimatedView'

/** What the cancellation costs; nothing when it comes in time. */
export function LateCancellationNotice({ check }: { check?: CancellationPenaltyCheck }) {
  const { t } = useTranslation()
  if (!check?.isLateCancellation && !check?.chargeLateCancellationPenalty) return null

  return (
    <AnimatedView entering={FadeIn} role="alert">
      <PropertiesSectionItem
        iconName={PlavernIcon.FaqOutline_20}
        text={
          check.chargeLateCancellationPenalty
            ? t('A late cancellation penalty will be charged.')
            : t(
                'You are about to late cancel this booking. Depending on the cancellation policy, this may result in you not being credited back.',
              )
        }
      />
    </AnimatedView>
  )
}
