import type { RouteParams } from '@/navigation/params'
import { Screens } from '@/navigation/screens'

const detailScreens: readonly Screens[] = [
  Screens.SESSION_DETAIL,
  Screens.APPOINTMENT_DETAIL,
  Screens.MEMBERSHIP_DETAIL,
  Screens.BOUGHT_MEMBERSHIP_DETAIL,
  Screens.COLLECTION_VIDEO_DETAIL,
]

type HostRoute = { params: RouteParams[typeof Screens.HOST] }

/** Whether the host was opened straight on one of its details. */
export const parseSkeletonInfoFromHostRoute = ({ params: { screen } }: HostRoute) => ({
  showDetail: screen !== undefined && detailScreens.includes(screen),
})
