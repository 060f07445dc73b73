import type { PropsWithChildren } from 'react'

/** A browser moves the page above the keyboard by itself. */
export const KeyboardProvider = ({ children }: PropsWithChildren) => children
