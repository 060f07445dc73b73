import { createContext, use } from 'react'

import type { IpInfo } from '@/api/operations/outsideServices'

/** Where the device's public address lies. Both are absent until the look-up has answered. */
type AppContextValue = {
  ipAddress: string | undefined
  /** Passed on as the service gives it. */
  locationInfo: IpInfo | undefined
}

export const AppContext = createContext<AppContextValue | undefined>(undefined)

export const useApp = () => {
  const value = use(AppContext)
  if (!value) throw new Error('useAppContext must be used within a AppContextProvider')
  return value
}
