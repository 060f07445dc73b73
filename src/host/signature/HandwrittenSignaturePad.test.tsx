/*
 * Checks that activating the empty pad without drawing yields a cross of two strokes, scaled to
 * the pad.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

import { HandwrittenSignaturePad } from './HandwrittenSignaturePad'

it('a screen reader signs with a cross', () => {
  const onSignatureChange = jest.fn()
  render(
    <GestureHandlerRootView>
      <HandwrittenSignaturePad signature={null} onSignatureChange={onSignatureChange} />
    </GestureHandlerRootView>,
  )
  // Matched by the start of the label, as the rest changes with the state. The layout event has to
  // come before the activations: without a size the pad ignores them.
  const pad = screen.getByLabelText(/^Signature/)
  fireEvent(pad, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 200, height: 100 } } })

  // Its double tap, on an iPhone, on Android and in a browser. Both phones share a half.
  fireEvent(pad, 'accessibilityTap')
  fireEvent(pad, 'accessibilityAction')
  fireEvent(pad, 'click', { detail: 0 })

  // In a pad of 200 by 100 the cross spans 50 each way around the centre, so x runs from 75 to 125
  // and y from 25 to 75.
  const line = (from: number, to: number) => ({
    points: [
      { x: from, y: 25 },
      { x: to, y: 75 },
    ],
  })
  // The signature stays null throughout, so the pad still counts as empty and each activation that
  // gets through reports the same cross again.
  const isPhone = Boolean(pad.props.accessible)
  expect(onSignatureChange.mock.calls).toEqual(
    Array(isPhone ? 2 : 1).fill([{ paths: [line(75, 125), line(125, 75)] }]),
  )
})
