import type { ReactNode } from 'react'

import type { MemberEventType } from '@/api/enumerations/wire'
import type { AvatarBadgeEntry } from '@ui/badges/AvatarBadge'
import type { ButtonVariant } from '@ui/buttons/buttonLooks'
import type { IconName } from '@ui/icons/Icon'
import type { ColorSchema } from '@ui/theme/colors'

/** Cards of this height let a list know where each one lies without rendering it. */
export const DEFAULT_EVENT_CARD_HEIGHT = 211

export type EventCardDateTimeProps =
  | {
      hasFixedLayout: true
      line1: string
      line2?: string
      /** Joins the two lines as a start and an end. */
      showIntervalLine?: boolean
      /** 0 is Sunday. */
      daysOfWeek?: number[]
    }
  | { hasFixedLayout: false; items: string[] }

export type EventCardButton = {
  label: ReactNode
  onPress?: () => void
  disabled?: boolean
  colorScheme?: ColorSchema
  variant?: ButtonVariant
  leadingIcon?: IconName
}

export interface EventCardProps {
  /** Lists use it as the item's key; the card doesn't show it. */
  id?: number | string
  type?: MemberEventType
  title: string
  subTitle?: string
  /** Puts a dot before the subtitle. */
  subTitleBulletColor?: string
  eventImageUri?: string | null
  hostImageUri?: string | null
  customLabel?: string
  customLabelColor?: string
  badge?: { type: 'success' | 'warning'; text: string }
  dateTimeProps: EventCardDateTimeProps
  teachers?: AvatarBadgeEntry[]
  location?: string | null
  isOnline?: boolean
  /** The accounts that the booking is for: they show beside the button. */
  members?: AvatarBadgeEntry[]
  ctaButton?: EventCardButton
  onCardPress?: () => void
  onCardPressIn?: () => void
  horizontal?: boolean
  width?: '100%'
  height?: number
  withShadow?: boolean
}
