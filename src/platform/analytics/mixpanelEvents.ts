/**
 * Lists the event names that may be tracked, as values and as a union type.
 */
export const MixpanelEvent = {
  SIGNUP_ATTEMPT: 'Signup attempt',
  DEEP_LINK_OPENED: 'Deep link opened',
  APP_UPDATED_CODEPUSH: 'App updated via CodePush',
} as const
export type MixpanelEvent = (typeof MixpanelEvent)[keyof typeof MixpanelEvent]
