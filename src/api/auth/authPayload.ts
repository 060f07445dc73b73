/** The member's token set. Expiries are date-time texts, as the server sends them. */
export type AuthPayload = {
  accessToken: string
  refreshToken: string
  accessTokenExpiresAt: string
  refreshTokenExpiresAt: string
}

export type SignedOutPayload = { [field in keyof AuthPayload]?: undefined }

const FIELDS = ['accessToken', 'refreshToken', 'accessTokenExpiresAt', 'refreshTokenExpiresAt'] as const

export const isAuthPayload = (value: unknown): value is AuthPayload =>
  typeof value === 'object' && value !== null && FIELDS.every(field => field in value)
