/*
 * Draws the scores of an exercise over a chosen period as a line with dots and a filled area, with
 * tabs for the period below. The parent holds the period; a tab reports the new one, and the chart
 * is then read for it. Once the items are there, chartData turns them into days, points and ticks,
 * which two scales map to places in the SVG. The drawing's width follows the measured layout, its
 * height is fixed.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type LayoutChangeEvent, useWindowDimensions, View } from 'react-native'
import Svg, { Circle, Line, Path, Text as SvgText } from 'react-native-svg'

import { DAY_FORMAT_MIN, MONTH_DAY_FORMAT_NO_ORDINALS, MONTH_SHORT_FORMAT } from '@/api/core/dateFormats'
import { MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod as Period } from '@/api/enumerations/generated'
import type { ScoresChart } from '@/api/records/workouts'
import { Loaded } from '@/components/states/Loaded'
import { useExerciseChart } from '@/workouts/workoutReads'
import { VStack } from '@ui/primitives/Stack'
import { OptionTabs } from '@ui/selects/OptionTabs'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'
import { Font } from '@ui/theme/typography'

import {
  formatAbbreviatedNumber,
  getChartDays,
  getChartPoints,
  getChartTicks,
  getValueTicks,
} from './chartData'

const INK = toInk(COLORS.primary[500])

const periods = Object.values(Period)

// Translation keys.
const periodLabels: Record<Period, string> = { 7: '7D', 30: '1M', 90: '3M', 180: '6M', 365: '1Y' }

/**
 * Goes with getChartTicks: from 180 days on only the first of a month is named, so the month is
 * enough there. Shorter periods name single days.
 */
const dayFormats: Record<Period, string> = {
  7: DAY_FORMAT_MIN,
  30: MONTH_DAY_FORMAT_NO_ORDINALS,
  90: MONTH_DAY_FORMAT_NO_ORDINALS,
  180: MONTH_SHORT_FORMAT,
  365: MONTH_SHORT_FORMAT,
}

interface WorkoutScoringsChartProps {
  workoutComponentItemId: number
  period: Period
  /**
   * The tabs hold no choice of their own; the selection moves only when the parent passes the new
   * period back.
   */
  onPeriodChange: (period: Period) => void
}

/** The member's score of an exercise, day by day. */
export function WorkoutScoringsChart({
  workoutComponentItemId,
  period,
  onPeriodChange,
}: WorkoutScoringsChartProps) {
  const { t } = useTranslation()
  // The period is an argument of the read, so each tab shows its own result.
  const chart = useExerciseChart(workoutComponentItemId, period)

  return (
    <VStack gap={SPACES[12]} paddingV={SPACES[16]}>
      <View style={styles.frame}>
        <Loaded query={chart} skeleton={<Skeleton height={HEIGHT} />}>
          {({ items }) => <Drawing items={items} period={period} />}
        </Loaded>
      </View>
      <View style={styles.periods}>
        <OptionTabs
          options={periods.map(value => ({ value, label: t(periodLabels[value]) }))}
          selectedOptionValue={period}
          onPress={onPeriodChange}
          equalWidths
        />
      </View>
    </VStack>
  )
}

/**
 * Shared by the frame, the skeleton and the drawing, so the tabs below don't move when the chart
 * arrives.
 */
const HEIGHT = 220
const INSET = 16
/**
 * Room to the left of the axis for the names of the values; LABEL_HEIGHT is the room below the
 * chart for the days.
 */
const LABEL_WIDTH = 36
const LABEL_HEIGHT = 24
/** Keeps the outermost dots whole. */
const AIR = 10

function Drawing({ items, period }: { items: ScoresChart['items']; period: Period }) {
  const { t } = useTranslation()
  const window = useWindowDimensions()
  // The window's width serves until onLayout brings the real one. A measured width of 0 is ignored
  // and the last one kept.
  const [width, setWidth] = useState(window.width)

  // Points and ticks must come from this same array, since toX looks a day up in it. A day that
  // isn't in it would get index -1 and land to the left of the first one.
  const days = getChartDays(period)
  const points = getChartPoints(items, days)
  // Days without a score are left out and not drawn as zero, so the line runs straight across a
  // gap from one scored day to the next.
  const scored = points.flatMap(({ date, primaryValue }) =>
    primaryValue === null ? [] : [{ date, value: primaryValue }],
  )
  const isEmpty = items.length === 0
  const valueTicks = getValueTicks(scored.map(({ value }) => value))
  // The scale ends at the outer ticks, not at the scores: 40 and 62.5 are drawn between 40 and 65.
  // There are at least two rising ticks, so the division in toY is never by zero.
  const lowest = valueTicks[0] ?? 0
  const highest = valueTicks.at(-1) ?? 1
  const bottom = HEIGHT - LABEL_HEIGHT

  const left = INSET + LABEL_WIDTH
  // Spreads the days evenly. With a width of 390, left is 52, so the first day stands at 62 and
  // the last at 364, which is AIR and INSET away from the right edge.
  const toX = (day: number) =>
    left + AIR + (days.indexOf(day) / (days.length - 1)) * (width - left - INSET - 2 * AIR)
  // SVG counts y downwards, so higher values get a smaller y. With bottom at 196, the lowest tick
  // lies at 186 and the highest at 10.
  const toY = (value: number) => bottom - AIR - ((value - lowest) / (highest - lowest)) * (bottom - 2 * AIR)

  // Moves to the first point and draws lines to the others, as in "M62 186L112 10". A single score
  // gives only the move, which draws nothing, so its dot alone shows it.
  const line = scored
    .map(({ date, value }, index) => `${index ? 'L' : 'M'}${toX(date)} ${toY(value)}`)
    .join('')
  const [first] = scored
  const last = scored.at(-1)
  // Follows the line, drops from the last point to the bottom, runs back below the first point and
  // closes. Without scores there is no first point and so no area.
  const area = first && last && `${line}L${toX(last.date)} ${bottom}L${toX(first.date)} ${bottom}Z`

  return (
    <View
      style={styles.drawing}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(shown => nativeEvent.layout.width || shown)}
    >
      <Svg width={width} height={HEIGHT}>
        {!isEmpty && (
          <Line x1={left} x2={left} y1={0} y2={bottom} stroke={COLORS.gray[300]} strokeWidth={0.5} />
        )}
        {!isEmpty &&
          valueTicks
            // The zero line names itself.
            .filter(value => value !== 0)
            .map(value => (
              <SvgText key={value} x={left - 6} y={toY(value) + 3} textAnchor="end" {...labelLook}>
                {formatAbbreviatedNumber(value)}
              </SvgText>
            ))}
        {getChartTicks(period, days).map(day => (
          <SvgText key={day} x={toX(day)} y={HEIGHT - 6} textAnchor="middle" {...labelLook}>
            {dayjs(day).format(dayFormats[period])}
          </SvgText>
        ))}
        {!!area && <Path d={area} fill={COLORS.primary[200]} />}
        <Path d={line} fill="none" stroke={INK} strokeWidth={2} strokeLinejoin="round" />
        {scored.map(({ date, value }) => (
          <Circle key={date} cx={toX(date)} cy={toY(value)} r={4} fill={INK} />
        ))}
      </Svg>
      {isEmpty && (
        <View style={styles.empty}>
          <Text variant="footnote" color={COLORS.gray[600]}>
            {t('No data')}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * Spread into the names of both the values and the days, so that they look alike.
 */
const labelLook = { fontFamily: Font.Inter, fontSize: 10, fill: COLORS.gray[600] }

const styles = createStyles({
  frame: { height: HEIGHT },
  drawing: { height: HEIGHT },
  empty: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: LABEL_HEIGHT,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  periods: { marginHorizontal: SPACES[64] },
})
