import { phoneSystem } from '@/platform/device/device'

let openPagesCount = 0

/** A page is presented as a modal. Gives back how to tell that it has closed. */
export const addModalPage = () => {
  openPagesCount++
  return () => {
    openPagesCount--
  }
}

/** On an iPhone such a page covers whatever opens in a stack below its own, and no sheet of the app rises above it. */
export const isModalPageOpen = () => phoneSystem === 'ios' && openPagesCount > 0
