/** The member's token set. Expiries are date-time texts, as the server sends them. */
export type AuthPayload = {
  accessToken: string
  refreshToken: string
  accessTokenExpiresAt: string
  refreshTokenExpiresAt: string
}

export type SignedOutPayload = { [field in keyof AuthPayload]?: undefined }

const FIELDS = ['accessToken', 'refreshToken', 'accessTokenExpiresAt', 'refreshTokenExpiresAt'] as const

const isToken = (value: unknown) => typeof value === 'string' && value !== ''

/** An end that can't be read counts as past: only the tokens themselves must be there. */
export const isAuthPayload = (value: unknown): value is AuthPayload => {
  if (typeof value !== 'object' || value === null || !FIELDS.every(field => field in value)) return false
  const { accessToken, refreshToken } = value as Record<keyof AuthPayload, unknown>
  return isToken(accessToken) && isToken(refreshToken)
}
