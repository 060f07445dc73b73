/** A browser is never registered, so there is nothing to drop. */
export const dropPushRegistration = async (): Promise<void> => undefined
