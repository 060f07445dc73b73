import type { QueryKey } from '@tanstack/react-query'
import { createContext } from 'react'

/** Hears the key of each entry that is read within. */
export const PageReadsContext = createContext<(key: QueryKey) => void>(() => undefined)
