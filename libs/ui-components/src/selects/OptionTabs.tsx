/*
 * Draws a bar of radio options with one highlight that slides to the selected option. Each option
 * reports its place in the bar on layout, and the places are kept in a ref. A press, a changed
 * selection or a new layout of the selected option looks up the place and writes it to two shared
 * values. The animated style follows these, so the slide itself needs no render. The selection
 * belongs to the caller, who learns of a press through onPress.
 */
import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics'
import { useEffectEvent, useLayoutEffect, useRef } from 'react'
import { useWindowDimensions, View } from 'react-native'
import type { LayoutRectangle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { Pressable } from '@ui/buttons/Pressable'
import { shadowMixin } from '@ui/cards/shadowMixin'
import { Icon, type IconName } from '@ui/icons/Icon'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import type { SelectKey } from './selection'

interface TabOption<Value extends SelectKey = SelectKey> {
  value: Value
  label: string
  icon?: IconName
}

export interface OptionTabsProps<Value extends SelectKey = SelectKey> {
  options: readonly TabOption<Value>[]
  selectedOptionValue?: Value
  onPress: (value: Value) => void
  variant?: 'light' | 'dark'
  withShadow?: boolean
  /** Every option takes the same share of the bar; otherwise each is as wide as its content. */
  equalWidths?: boolean
}

export function OptionTabs<Value extends SelectKey>({
  options,
  selectedOptionValue,
  onPress,
  variant = 'light',
  withShadow = false,
  equalWidths = false,
}: OptionTabsProps<Value>) {
  const { width: windowWidth } = useWindowDimensions()
  // Measured places by option value. A ref is enough, since nothing that is rendered reads them.
  const places = useRef(new Map<SelectKey, LayoutRectangle>())
  const x = useSharedValue(0)
  // A first guess until the options are measured: a window 390 wide with 3 options gives 130.
  const width = useSharedValue(windowWidth / options.length)
  // The timing sits inside the style, so setting x or width is enough to start a slide from
  // wherever the highlight is. The elastic easing lets the width swing past its target and back,
  // while the position only slows down into place.
  const highlight = useAnimatedStyle(() => ({
    width: withTiming(width.get(), { duration: SLIDE_MS, easing: Easing.elastic(1.5) }),
    transform: [
      { translateX: withTiming(x.get(), { duration: SLIDE_MS, easing: Easing.out(Easing.cubic) }) },
    ],
  }))

  const moveTo = (value: Value) => {
    // Before its first layout an option has no place. The highlight then stays put, and
    // handleLayout moves it later.
    const place = places.current.get(value)
    if (!place) return
    x.set(place.x)
    width.set(place.width)
  }

  // An effect event sees the latest props without being a dependency, so the effect below runs
  // only when the selection changes.
  const followSelection = useEffectEvent(() => {
    if (selectedOptionValue) moveTo(selectedOptionValue)
  })
  useLayoutEffect(() => followSelection(), [selectedOptionValue])

  // Also runs when a label or the window changes size, which keeps the highlight on the selected
  // option.
  const handleLayout = (value: Value, place: LayoutRectangle) => {
    places.current.set(value, place)
    if (selectedOptionValue && value === selectedOptionValue) moveTo(value)
  }
  const handlePress = (value: Value) => {
    void impactAsync(ImpactFeedbackStyle.Light)
    // Moves ahead of the caller's update, so the slide does not wait for a render.
    moveTo(value)
    onPress(value)
  }

  const colors = LOOKS[variant]
  return (
    <View style={[styles.bar, { backgroundColor: colors.bar }]} role="radiogroup">
      <Animated.View
        style={[
          styles.highlight,
          withShadow && styles.shadow,
          { backgroundColor: colors.highlight },
          highlight,
        ]}
      />
      {options.map(({ value, label, icon }) => {
        const isSelected = value === selectedOptionValue
        const color = isSelected ? colors.selectedText : colors.text
        return (
          <Pressable
            key={value}
            onPress={() => handlePress(value)}
            onLayout={event => handleLayout(value, event.nativeEvent.layout)}
            namedByContent
            role="radio"
            aria-checked={isSelected}
            style={[styles.option, equalWidths && styles.equal]}
          >
            {icon && <Icon name={icon} size="sm" color={color} style={styles.icon} aria-hidden />}
            <Text variant="caption1" color={color} numberOfLines={1} style={styles.label}>
              {label}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const SLIDE_MS = 450

const LOOKS = {
  light: {
    bar: COLORS.neutralAlpha[500],
    highlight: COLORS.white,
    text: COLORS.blacks[300],
    selectedText: COLORS.blacks[500],
  },
  dark: {
    bar: COLORS.darkAlpha[600],
    highlight: COLORS.lightGrayAlpha[400],
    text: COLORS.white,
    selectedText: COLORS.white,
  },
}

/**
 * The highlight starts at left 0 because a measured x counts from the bar's edge and has the bar's
 * padding in it already.
 */
const styles = createStyles({
  bar: { flexDirection: 'row', flexGrow: 0, padding: SPACES[2], borderRadius: RADIUS_PX.full },
  highlight: {
    position: 'absolute',
    top: SPACES[2],
    bottom: SPACES[2],
    left: 0,
    borderRadius: RADIUS_PX.full,
  },
  shadow: shadowMixin,
  option: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: SPACES[10],
    paddingHorizontal: SPACES[6],
  },
  equal: { flex: 1 },
  icon: { paddingRight: SPACES[8] },
  label: { flexShrink: 1 },
})
