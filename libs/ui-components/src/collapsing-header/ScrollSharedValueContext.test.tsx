/*
 * Checks that two lists under one provider share one scroll offset, and that a 0 counts only from
 * the list that reported last.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import type { SharedValue } from 'react-native-reanimated'

import { AnimatedScrollView } from '@ui/layout/ScrolledScreenContent'

import { ScrollSharedValueContextProvider, useScrollSharedValue } from './ScrollSharedValueContext'

/**
 * Both lists write the same shared value here, so it does not matter whose effect runs last.
 */
let scrolled: SharedValue<number>

function List({ name }: { name: string }) {
  const { scrollValue, handleScroll } = useScrollSharedValue()
  useEffect(() => {
    scrolled = scrollValue
  })
  return <AnimatedScrollView testID={name} onScroll={handleScroll} />
}

const scroll = (name: string, y: number) =>
  fireEvent.scroll(screen.getByTestId(name), { nativeEvent: { contentOffset: { x: 0, y } } })

it('takes a jump to the top from the list being scrolled, not from another one', () => {
  render(
    <ScrollSharedValueContextProvider>
      <List name="shown" />
      <List name="hidden" />
    </ScrollSharedValueContextProvider>,
  )

  // The first scroll makes `shown` the reporter, so the 0 from `hidden` is dropped and 300 stays.
  scroll('shown', 300)
  scroll('hidden', 0)
  expect(scrolled.get()).toBe(300)

  scroll('shown', 0)
  expect(scrolled.get()).toBe(0)
})
