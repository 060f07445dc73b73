/*
 * Renders one element several times, each under a key by position.
 */
import { Fragment, type ReactNode } from 'react'

/**
 * The fragment carries the key without adding a view to the layout.
 */
export const repeat = (element: ReactNode, count: number) =>
  Array.from({ length: count }, (_, index) => <Fragment key={index}>{element}</Fragment>)
