/*
 * Hands the current server's clients, its parameters and the means to switch servers to the
 * components below the provider. The hooks read one shared context value, so a switch renders the
 * users of each of them again.
 */
import { createContext, use } from 'react'

import type { ApiSet } from '@/api/clients/createApiSet'

import type { AppEnvironment, EnvironmentParams } from './environments'

type AppEnvironmentContextValue = {
  api: ApiSet
  environmentSelection: {
    appEnvironment: AppEnvironment
    /** Only a test app follows the selection. */
    selectAppEnvironment: (environment: AppEnvironment) => void
  }
  environmentParams: EnvironmentParams
}

export const AppEnvironmentContext = createContext<AppEnvironmentContextValue | undefined>(undefined)

/**
 * Undefined means that no provider is above. The error carries the calling hook's name, as this
 * helper is shared.
 */
const useAppEnvironmentContext = (accessor: string) => {
  const value = use(AppEnvironmentContext)
  if (!value) throw new Error(`${accessor} must be used within the ApiProvider`)
  return value
}

export const useApi = (): ApiSet => useAppEnvironmentContext('useApi').api

export const useAppEnvironmentParams = () =>
  useAppEnvironmentContext('useAppEnvironmentParams').environmentParams

export const useEnvironmentSelection = () =>
  useAppEnvironmentContext('useEnvironmentSelection').environmentSelection
