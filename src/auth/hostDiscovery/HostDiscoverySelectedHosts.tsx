/*
 * Draws the selection as a pair of overlapping views and opens a sheet for editing it on a press.
 * It expects the hosts in the order in which they were picked, the newest last. The sheet's answer
 * replaces the whole selection through setSelectedHosts, and the parent's new list then redraws
 * the pair.
 */
import { useTranslation } from 'react-i18next'

import type { HostSearchResult } from '@/api/records/hostSearch'
import { type SheetProviderContexts, Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { IconWithBackground } from '@ui/badges/IconWithBackground'
import { Pressable } from '@ui/buttons/Pressable'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { RotatedViewPair } from '@ui/notes/RotatedViewPair'
import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface HostDiscoverySelectedHostsProps {
  selectedHosts: HostSearchResult[]
  setSelectedHosts: (hosts: HostSearchResult[]) => void
  /** Where the sheet with the selection opens. */
  sheetContext?: SheetProviderContexts
}

const WIDTH = 90

/** The latest of the selected hosts on a small pile; a press shows them all. */
export function HostDiscoverySelectedHosts({
  selectedHosts,
  setSelectedHosts,
  sheetContext,
}: HostDiscoverySelectedHostsProps) {
  const { t } = useTranslation()
  // Copies before reversing, because reverse() works in place and the array belongs to the parent.
  // [A, B, C] gives C as the latest and [B, A] as the earlier ones.
  const [latest, ...earlier] = [...selectedHosts].reverse()
  // Nothing is selected, so there is no pile to show or press.
  if (!latest) return null

  const editSelection = async () => {
    const answer = await showSheet(Sheets.SIGN_UP_HOST_SELECTOR, {
      payload: { hosts: selectedHosts, safeAreaBottom: true },
      context: sheetContext,
    })
    // Without an answer the selection stays as it was. An answer with an empty list does count,
    // and makes the pile disappear.
    if (answer) setSelectedHosts(answer.hosts)
  }

  return (
    <Pressable onPress={() => void editSelection()} aria-label={t('Selected hosts')}>
      <RotatedViewPair
        width={WIDTH}
        leftView={<HostPicture host={latest} />}
        rightView={<EarlierHosts hosts={earlier} />}
      />
    </Pressable>
  )
}

function HostPicture({ host }: { host: HostSearchResult }) {
  return (
    <Box shadow={2} borderRadius={RADIUS_PX.full}>
      <Avatar size="xl" sourceUri={host.profileImage} />
    </Box>
  )
}

/**
 * Fills the right side by the number of earlier hosts. With one host selected in all it shows an
 * icon, with two the other host's picture, and with four "+ 3".
 */
function EarlierHosts({ hosts }: { hosts: HostSearchResult[] }) {
  // Undefined for an empty list, which the check below relies on.
  const [only] = hosts
  if (!only) {
    return (
      <IconWithBackground
        name={PlavernIcon.AppsOutline_20}
        size="xl"
        backgroundColor={COLORS.white}
        radius={RADIUS_PX.full}
      />
    )
  }
  if (hosts.length === 1) return <HostPicture host={only} />

  return (
    <Box
      width={SPACES[44]}
      height={SPACES[44]}
      alignItems="center"
      justifyContent="center"
      borderRadius={RADIUS_PX.full}
      shadow={2}
      backgroundColor={COLORS.white}
    >
      <Text variant="subhead">{`+ ${hosts.length}`}</Text>
    </Box>
  )
}
