/*
 * Shows a long HTML description in a tall sheet that can be dragged between three heights. The
 * payload's text goes through `useHtml` into a scroll view taken from the sheet library. Closing
 * it passes no result.
 */
import { useWindowDimensions } from 'react-native'
import { ScrollView } from 'react-native-actions-sheet'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { HtmlText } from '@/components/html/HtmlText'
import { useHtml } from '@/components/html/useHtml'
import { ScreenHeader } from '@/components/modals/ScreenHeader'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ActionSheet } from './ActionSheet'
import { closeSheet } from './closeSheet'

/**
 * Percentages, in rising order; `initialSnapIndex` 2 picks the 90, so the sheet opens at its
 * tallest.
 */
const SNAP_POINTS = [30, 60, 90]

export function DescriptionSheet({ sheetId, payload }: SheetViewProps<SheetPayload<'description'>>) {
  const { bottom } = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  const html = useHtml(payload?.description)
  // At 90 % the sheet's last tenth lies below the screen: the text must end above it.
  const hiddenHeight = height / 10

  // The bottom inset is added inside the scrolled content, so the sheet's own padding is off. In a
  // window 800 high with an inset of 34, the padding is 34 + 80 = 114.
  return (
    <ActionSheet
      id={sheetId}
      snapPoints={SNAP_POINTS}
      initialSnapIndex={2}
      gestureEnabled
      useBottomSafeAreaPadding={false}
      containerStyle={styles.sheet}
    >
      <ScreenHeader
        title={payload?.name}
        backgroundColor={COLORS.white}
        onClose={() => void closeSheet(sheetId)}
      />
      <ScrollView>
        <VStack paddingH={SPACES[16]} paddingBottom={bottom + hiddenHeight} marginBottom={SPACES[24]}>
          <HtmlText html={html} />
        </VStack>
      </ScrollView>
    </ActionSheet>
  )
}

/**
 * `hiddenHeight` counts on this full height: in a sheet only as tall as its text, a tenth of the
 * window would be the wrong amount.
 */
const styles = createStyles({ sheet: { height: '100%' } })
