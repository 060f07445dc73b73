/*
 * Shares the values of the sign-up steps through a React context. Each setter merges its own
 * fields into one state object, so the steps can be filled in separately. The values are gone once
 * the provider unmounts.
 */
import { createContext, type PropsWithChildren, use, useState } from 'react'

export type SignUpValues = {
  email?: string
  firstName?: string
  lastName?: string
  phoneNumber?: string
  password?: string
}

type SignUpContextValue = SignUpValues & {
  setEmail: (email: string) => void
  setName: (firstName: string, lastName: string) => void
  setPhoneNumber: (phoneNumber: string) => void
  setPassword: (password: string) => void
  clearContext: () => void
}

const NOTHING_ENTERED: SignUpValues = {}

const SignUpContext = createContext<SignUpContextValue | undefined>(undefined)

/** Holds what a new person has entered so far, in memory only. */
export function SignUpContextProvider({ children }: PropsWithChildren) {
  const [values, setValues] = useState(NOTHING_ENTERED)
  // Builds on the current state, so two setters called in the same handler both take effect.
  const change = (changes: SignUpValues) => setValues(current => ({ ...current, ...changes }))

  return (
    <SignUpContext
      value={{
        ...values,
        setEmail: email => change({ email }),
        setName: (firstName, lastName) => change({ firstName, lastName }),
        setPhoneNumber: phoneNumber => change({ phoneNumber }),
        setPassword: password => change({ password }),
        // Replaces the state instead of merging, as merging an empty object would leave the old
        // values in place.
        clearContext: () => setValues(NOTHING_ENTERED),
      }}
    >
      {children}
    </SignUpContext>
  )
}

/**
 * Throws outside the provider, so callers needn't handle a missing context.
 */
export const useSignUp = () => {
  const value = use(SignUpContext)
  if (!value) throw new Error('useSignUp must be used within a SignUpContext')
  return value
}
