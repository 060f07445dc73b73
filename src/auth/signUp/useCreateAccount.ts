/*
 * Sends the gathered sign-up values once per mount and reports how it went as a single state.
 * Failures are shown as a toast here, so the caller only has to react to the state.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useFailureToast } from '@/api/queries/useFailureToast'
import { type SignUpOutcome, useAuthActions } from '@/auth/useAuthActions'

import { type SignUpValues, useSignUp } from './SignUpContext'

type AccountState = 'incomplete' | 'creating' | 'failed' | SignUpOutcome

const isComplete = (values: SignUpValues): values is Required<SignUpValues> =>
  Boolean(values.email && values.firstName && values.lastName && values.phoneNumber && values.password)

/** Creates the account from what the steps gathered, once for each time its screen opens. */
export const useCreateAccount = (): AccountState => {
  const values = useSignUp()
  const { signUp } = useAuthActions()
  const showFailure = useFailureToast()
  // Set on the first render, before the effect runs, so the screen blocks going back from the
  // start.
  const [state, setState] = useState<AccountState>(isComplete(values) ? 'creating' : 'incomplete')
  const isStarted = useRef(false)

  const create = useEffectEvent(async () => {
    if (!isComplete(values)) return
    const { password, ...userInfo } = values
    try {
      setState(await signUp({ userInfo, password }))
    } catch (failure) {
      showFailure(failure)
      setState('failed')
    }
  })

  useEffect(() => {
    // The ref outlives a repeated effect run, as in React's Strict Mode, so no second request goes
    // out. It is never reset: another try needs a fresh mount.
    if (isStarted.current) return
    isStarted.current = true
    void create()
  }, [])

  return state
}
