// Screen readers on phones go to what is new by themselves.

export const focusStart = (_container?: Element | null): void => undefined

export const focusMenu = (): void => undefined
