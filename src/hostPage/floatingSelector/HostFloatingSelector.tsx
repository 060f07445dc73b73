/*
 * Draws the floating bar that leads to the location and child selection screens. Props from the
 * caller say which choosers the current tab wants, and the host's data and the member's choices
 * decide whether each has anything to offer. Those two flags open and close the choosers, and
 * together they tell the position hook whether the bar belongs on the page. The bar changes no
 * choice itself: a press navigates, and the labels follow from the shared contexts.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import Animated from 'react-native-reanimated'

import { useHost } from '@/host/context/useHost'
import { hasHomeLocations } from '@/host/locations/hasHomeLocations'
import { useHostLocations } from '@/host/locations/useHostLocations'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'
import { useMemberChildren } from '@/host/memberHosts/useMemberChildren'
import { Screens } from '@/navigation/screens'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import { BlurView } from '@ui/toast/BlurView'
import { useToastFloor } from '@ui/toast/toastFloor'

import { ChosenChildren } from './ChosenChildren'
import { ExpandingChooser } from './ExpandingChooser'
import { HostFloatingSelectorItem } from './HostFloatingSelectorItem'
import { useFloatingPosition } from './useFloatingPosition'

interface HostFloatingSelectorProps {
  offsetBottom: boolean
  showLocations: boolean
  showChildren: boolean
}

/** Floats over the host's tabs: for which locations and which children they show the host. */
export function HostFloatingSelector({
  offsetBottom,
  showLocations,
  showChildren,
}: HostFloatingSelectorProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { host, hostId } = useHost()
  const { memberChildren } = useMemberHosts()
  const { getHostSelectedLocations } = useHostChoices()
  const chosenChildIds = useChosenChildIds()
  const { isLoadingError: haveChildrenFailed } = useMemberChildren()
  const { locations, isError: haveLocationsFailed } = useHostLocations()

  // After a failure a chooser stays: its screen offers to ask again.
  const hasChildren = memberChildren.length > 0 || haveChildrenFailed
  // The tab must want the chooser in every case. After that, a known child, a failed request or
  // the host's setting is enough, so a member without children can still get it, labelled 'Manage
  // children'.
  const canChooseChildren =
    showChildren && (hasChildren || Boolean(host?.memberChildrenSettings?.alwaysShowChildrenWhenBooking))
  // The host must have loaded, as its home locations are part of the test. A failed location
  // request passes the middle condition but not this last one.
  const canChooseLocations =
    showLocations && (locations.length > 0 || haveLocationsFailed) && Boolean(host && hasHomeLocations(host))
  const isShown = canChooseChildren || canChooseLocations
  const toastFloor = useToastFloor()
  // Gets the combined flag, so the bar leaves the page when both choosers are closed and stays
  // while either is open.
  const positionStyle = useFloatingPosition({ isShown, isRaised: offsetBottom })

  const chosenLocationIds = getHostSelectedLocations(hostId) ?? []
  // Filtering keeps the order of the host's locations, not the order of choosing, so the name in
  // the label doesn't depend on which was picked first. Chosen ids without a loaded location are
  // left out.
  const [firstLocation, ...otherLocations] = locations.filter(({ id }) => chosenLocationIds.includes(id))
  // Names one location and counts the rest: a single choice gives 'North', three give 'North + 2'.
  // With none chosen, or none loaded yet, it asks for a choice.
  const locationLabel = firstLocation
    ? [firstLocation.location, ...(otherLocations.length > 0 ? [otherLocations.length] : [])].join(' + ')
    : t('Choose location')

  // Both choosers stay mounted and are told through `visible` to fold, because removing them would
  // cut off their closing animation. The divider has no such animation and is there only between
  // two open choosers.
  return (
    <Animated.View ref={toastFloor} pointerEvents="box-none" style={[styles.layer, positionStyle]}>
      <BlurView variant="primary" borderRadius={RADIUS_PX.full}>
        <HStack alignItems="center" paddingH={isShown ? SPACES[14] : 0}>
          <ExpandingChooser
            visible={canChooseLocations}
            onPress={() => navigation.navigate(Screens.HOST_LOCATION_SELECT)}
          >
            <HostFloatingSelectorItem icon={PlavernIcon.LocationOutline_20} label={locationLabel} />
          </ExpandingChooser>
          {canChooseLocations && canChooseChildren && (
            <Box width={1} height={SPACES[20]} marginH={SPACES[12]} backgroundColor={COLORS.gray[100]} />
          )}
          <ExpandingChooser
            visible={canChooseChildren}
            onPress={() => navigation.navigate(Screens.HOST_CHILD_SELECT)}
          >
            <ChosenChildren memberChildren={memberChildren} chosenIds={chosenChildIds} />
          </ExpandingChooser>
        </HStack>
      </BlurView>
    </Animated.View>
  )
}

const styles = createStyles({
  layer: { position: 'absolute', width: '100%', alignItems: 'center', zIndex: 100 },
})
