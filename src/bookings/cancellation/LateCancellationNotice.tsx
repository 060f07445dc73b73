/*
 * Warns the member before a late cancellation is confirmed. The answer of the server's check is
 * turned into one text, which is both shown and handed to `useAnnouncement`. While there is no
 * answer yet, nothing is rendered.
 */
import { useTranslation } from 'react-i18next'
import { FadeIn } from 'react-native-reanimated'

import type { CancellationPenaltyCheck } from '@/api/records/sessionBookings'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { PropertiesSectionItem } from '@ui/notes/PropertiesSectionItem'
import { useAnnouncement } from '@ui/platform/useAnnouncement'
import { AnimatedView } from '@ui/primitives/AnimatedView'

/** What the cancellation costs; nothing when it comes in time. */
export function LateCancellationNotice({ check }: { check?: CancellationPenaltyCheck }) {
  const { t } = useTranslation()
  const text = check && getNotice(check, t)
  // Has to stay above the early return: hooks must run in the same order on each render, also when
  // there is no text.
  const announced = useAnnouncement(text)
  if (!text) return null

  return (
    <AnimatedView entering={FadeIn} {...announced}>
      <PropertiesSectionItem iconName={PlavernIcon.FaqOutline_20} text={text} />
    </AnimatedView>
  )
}

const getNotice = (
  { isLateCancellation, chargeLateCancellationPenalty }: CancellationPenaltyCheck,
  t: ReturnType<typeof useTranslation>['t'],
) => {
  // The penalty comes first, so when both flags are set only the definite charge is named, not the
  // vaguer warning.
  if (chargeLateCancellationPenalty) return t('A late cancellation penalty will be charged.')
  if (!isLateCancellation) return undefined
  return t(
    'You are about to late cancel this booking. Depending on the cancellation policy, this may result in you not being credited back.',
  )
}
