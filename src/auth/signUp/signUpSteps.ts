import { Screens } from '@/navigation/screens'

/** The steps of a sign-up, by route. What follows them creates the account and is no step. */
export const SIGNUP_STEPS = {
  [Screens.SIGN_UP_EMAIL]: { order: 0 },
  [Screens.SIGN_UP_VERIFY_EMAIL]: { order: 1 },
  [Screens.SIGN_UP_NAME]: { order: 2 },
  [Screens.SIGN_UP_PHONE]: { order: 3 },
  [Screens.SIGN_UP_CREATE_PASSWORD]: { order: 4 },
} as const

export type SignUpStepName = keyof typeof SIGNUP_STEPS
