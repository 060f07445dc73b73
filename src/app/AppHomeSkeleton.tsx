/*
 * Draws a placeholder of the home screen: the real title on top, a row of host placeholders, two
 * titled sections and an empty bar in place of the tabs. It needs no loaded data, only
 * translations and the safe-area insets. The insets shape both ends, as the top one pads the head
 * and the bottom one sets the height of the bar.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { HomeTitle } from '@/home/HomeTitle'
import { PastEventsSectionSkeleton } from '@/home/past/PastEventsSectionSkeleton'
import { HostSelectorSkeletonItem } from '@/host/selector/HostSelectorSkeletonItem'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { repeat } from '@ui/lists/repeat'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** Mirrors the home screen while the member's record loads. It belongs to the first code that is loaded. */
export function AppHomeSkeleton() {
  const { t } = useTranslation()
  const { top, bottom } = useSafeAreaInsets()

  // The repeated items may be wider than the screen; the row style clips what runs over instead of
  // letting it scroll.
  return (
    <View style={styles.screen}>
      <ScrollView>
        <View style={[styles.head, { paddingTop: top }]}>
          <HomeTitle />
          <View style={[styles.row, styles.hosts]}>{repeat(<HostSelectorSkeletonItem />, 5)}</View>
        </View>
        <View style={styles.panel}>
          <SkeletonSection title={t('Upcoming for you')}>
            <View style={[styles.row, styles.cards]}>{repeat(<EventCardSkeleton horizontal />, 3)}</View>
          </SkeletonSection>
          <SkeletonSection title={t('Past bookings')}>
            <PastEventsSectionSkeleton />
          </SkeletonSection>
        </View>
      </ScrollView>
      <View style={[styles.tabBar, { height: bottom ? SHORT_TAB_BAR_HEIGHT + bottom : TAB_BAR_HEIGHT }]} />
    </View>
  )
}

function SkeletonSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <SectionHeader title={title} marginLeft={SPACES[24]} />
      {children}
    </View>
  )
}

/**
 * Used when the bottom inset is 0. Otherwise the shorter height applies with the inset added: an
 * inset of 34 gives 44 + 34 = 78, not 82.
 */
const TAB_BAR_HEIGHT = 48
const SHORT_TAB_BAR_HEIGHT = 44

/**
 * Declared after the components but read only when they render, by which time the module has
 * finished loading.
 */
const styles = createStyles({
  screen: { flex: 1, backgroundColor: COLORS.gray[100] },
  head: { paddingBottom: SPACES[16], backgroundColor: COLORS.white },
  row: { flexDirection: 'row', paddingHorizontal: SPACES[24], overflow: 'hidden' },
  hosts: { gap: SPACES[16] },
  cards: { gap: SPACES[12] },
  panel: { gap: SPACES[16], paddingTop: SPACES[16] },
  tabBar: { backgroundColor: COLORS.white },
})
