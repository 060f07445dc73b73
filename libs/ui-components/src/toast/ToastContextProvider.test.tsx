/*
 * Plays through the life of toasts from the caller's side: buttons call the functions of useToast,
 * fake time passes, and the tests look at which texts are on the screen. The helpers keep that
 * order, as press also waits for the banner's code to load and pass renders between small steps of
 * time. The cases cover hiding, replacing, taking back errors and the window in which a toast
 * appears.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { AccessibilityInfo, Button, Modal, Platform, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

import { useToast } from './toastContext'
import { ToastContextProvider } from './ToastContextProvider'
import { ToastWindow } from './ToastWindow'

// Also fakes Date, by which the provider tells how old an error is.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function Callers() {
  const { showToast, showError, hideError, hideEarlierError } = useToast()
  return (
    <>
      <Button title="save" onPress={() => showToast({ text: 'Saved' })} />
      <Button title="send" onPress={() => showToast({ text: 'Sent' })} />
      <Button title="fail" onPress={() => showError('Failed')} />
      <Button title="retry" onPress={hideError} />
      <Button title="go on" onPress={hideEarlierError} />
    </>
  )
}

/**
 * The banner's GestureDetector needs the root view around it.
 */
const renderCallers = () =>
  render(
    <GestureHandlerRootView>
      <ToastContextProvider>
        <Callers />
      </ToastContextProvider>
    </GestureHandlerRootView>,
  )

// The first toast waits for its code.
const press = (caller: string) => act(async () => fireEvent.press(screen.getByText(caller)))
// In steps: what a timer changes is rendered, and starts new timers, only after each one.
const pass = (seconds: number) => {
  // Steps of 100 ms: pass(4.5) makes 45 of them.
  for (let step = 0; step < seconds * 10; step++) act(() => jest.advanceTimersByTime(100))
}
/**
 * Follows the order of this list, not the order in which the toasts were raised.
 */
const shownToasts = () => ['Saved', 'Sent', 'Failed'].filter(text => screen.queryByText(text))

it('hides a confirmation after five seconds and keeps an error', async () => {
  renderCallers()
  await press('save')
  pass(4.9)
  expect(shownToasts()).toEqual(['Saved'])
  // Covers the end of the five seconds and the banner's way out.
  pass(1)
  expect(shownToasts()).toEqual([])

  await press('fail')
  pass(20)
  expect(shownToasts()).toEqual(['Failed'])
})

it('has an iPhone say each toast once', async () => {
  // The spy may already hold calls from toasts of earlier tests, so they are cleared first.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  renderCallers()
  await press('save')
  await press('fail')
  pass(3)
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Saved', 'Failed'])
})

it('shows one toast at a time, the latest, with its own five seconds', async () => {
  renderCallers()
  await press('save')
  pass(4)
  await press('fail')
  // Takes the place of the waiting error, which therefore never appears.
  await press('send')
  // That is 8.5 seconds after the first toast was raised. Sent is still there because its own time
  // began only when Saved had left.
  pass(4.5)
  expect(shownToasts()).toEqual(['Sent'])
  pass(2)
  expect(shownToasts()).toEqual([])
})

it('still shows a toast that is raised while another one leaves', async () => {
  renderCallers()
  await press('save')
  // At 5.0 the toast began to leave, so the error comes in while it is still moving.
  pass(5.1)
  await press('fail')
  pass(1)
  expect(shownToasts()).toEqual(['Failed'])
})

it('takes an error away when it is out of date, and makes room for the next one', async () => {
  renderCallers()
  await press('fail')
  pass(1)
  await press('retry')
  // A second call finds null in the waiting place and must change nothing.
  await press('retry')
  pass(1)
  expect(shownToasts()).toEqual([])

  await press('save')
  // hideError passes over toasts that hide by themselves, so the confirmation stays.
  await press('retry')
  pass(1)
  expect(shownToasts()).toEqual(['Saved'])
})

it('lets a new screen take an error away, but not the one that led there', async () => {
  renderCallers()
  await press('fail')
  // The error has only just been raised, within the 1000 ms that count as leading to the new
  // screen.
  await press('go on')
  pass(2)
  expect(shownToasts()).toEqual(['Failed'])

  // Two seconds later the same call finds the error old enough to go.
  await press('go on')
  pass(1)
  expect(shownToasts()).toEqual([])
})

it('shows an error in the sheet that is open, which on Android is a window above the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const renderPage = (isSheetOpen: boolean) => (
    <GestureHandlerRootView>
      <ToastContextProvider>
        <Callers />
        {isSheetOpen && (
          <Modal>
            <View testID="sheet">
              <ToastWindow />
            </View>
          </Modal>
        )}
      </ToastContextProvider>
    </GestureHandlerRootView>
  )
  const { rerender } = render(renderPage(true))
  // Android writes buttons in capitals.
  await press('FAIL')
  // Equal lists mean that the text stands in the sheet and not a second time in the app's window.
  expect(within(screen.getByTestId('sheet')).getAllByText('Failed')).toEqual(screen.getAllByText('Failed'))

  // Closing the sheet takes its window off the list, and the toast, kept in the provider, moves to
  // the app's own window.
  rerender(renderPage(false))
  expect(shownToasts()).toEqual(['Failed'])
  jest.restoreAllMocks()
})
