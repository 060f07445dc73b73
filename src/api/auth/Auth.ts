import type { AxiosInstance } from 'axios'

import { isGatewayError, readErrorBody, readStatus } from '@/api/core/errors'
import { randomUuid } from '@/platform/crypto/randomUuid'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import type { ReportLevel } from '@/platform/error-reporting/types'

import { refreshAccessToken } from './authOperations'
import type { AuthPayload, SignedOutPayload } from './authPayload'
import { retryOnLostConnection } from './retryOnLostConnection'

/** A token this close to its end might run out on the way to the server. */
const MARGIN_MS = 30_000

/** If one this new is refused or seems old, the next one won't do better. */
const NEW_TOKEN_MS = 10_000

const ISO_DATE_TIME = /^\d{4}-\d{2}-\d{2}[T ]\d{2}:\d{2}/

const isTokenValid = (expiresAt: unknown): boolean =>
  typeof expiresAt === 'string' &&
  ISO_DATE_TIME.test(expiresAt) &&
  Date.parse(expiresAt) - MARGIN_MS >= Date.now()

export const AuthEventType = { AUTH_UPDATED: 'AUTH_UPDATED' } as const

export type AuthEvent = {
  type: typeof AuthEventType.AUTH_UPDATED
  payload: AuthPayload | SignedOutPayload
}
type AuthListener = (event: AuthEvent) => void
type RenewalApi = { basicAuthApi: AxiosInstance }

/** Every member request waits for a running renewal, so it has to end, its retries included. */
const RENEWAL_TIMEOUT_MS = 30_000

type Renewal = { finished: Promise<void>; abandon: () => void }

// One for the whole app run: two renewals at once would spend the same refresh token twice.
let runningRenewal: Renewal | undefined

const note = (message: string, level?: ReportLevel) =>
  errorReporting.addBreadcrumb({ category: 'ath', message, level })

const isGrantRefused = (failure: unknown) =>
  [400, 401].includes(readStatus(failure)) && readErrorBody(failure)?.error === 'invalid_grant'

const isRefused = (failure: unknown) => readStatus(failure) >= 400 && !isGatewayError(failure)

/** Holds the member's tokens in memory, renews them and announces every change. */
export class Auth {
  private static instance: Auth | undefined

  private api: RenewalApi | undefined
  private tokens: AuthPayload | SignedOutPayload = {}
  /** Of a renewal whose answer is open: the server may have spent the refresh token for it already. */
  private unansweredKey: string | undefined
  private renewedAt = 0
  private readonly listeners = new Set<AuthListener>()

  static getInstance(): Auth {
    return (Auth.instance ??= new Auth())
  }

  static rejectInstance() {
    Auth.instance?.listeners.clear()
    Auth.instance = undefined
  }

  /** Holds the client that renewals go through. */
  setApi(api: RenewalApi) {
    this.api = api
  }

  async getAccessToken(): Promise<string | undefined> {
    await runningRenewal?.finished

    const { accessToken, accessTokenExpiresAt, refreshToken, refreshTokenExpiresAt } = this.tokens
    if (accessToken && !isTokenValid(accessTokenExpiresAt)) {
      note('AT is expired', 'debug')
      if (refreshToken && isTokenValid(refreshTokenExpiresAt)) {
        note('RT is valid, trying to refresh AT', 'debug')
        await this.refreshToken()
      } else {
        note('RT is expired, resetting auth state', 'debug')
        this.resetAuth()
      }
    }
    return this.tokens.accessToken
  }

  /** The tokens as they are, usable or not. */
  get heldTokens(): AuthPayload | undefined {
    return this.tokens.accessToken ? this.tokens : undefined
  }

  async getAuth(): Promise<AuthPayload | SignedOutPayload> {
    await this.getAccessToken()
    return this.tokens
  }

  /** Fails only without a client to renew with; what becomes of the tokens is announced. */
  async refreshToken(): Promise<void> {
    if (runningRenewal) return runningRenewal.finished
    // The clock may have been set back since.
    if (Math.abs(Date.now() - this.renewedAt) < NEW_TOKEN_MS) return
    if (!this.api) throw new Error('No API to refresh on')

    const { refreshToken } = this.tokens
    if (!refreshToken) {
      this.resetAuth()
      note('Unable to Refresh, will try again later', 'warning')
      return
    }
    return this.renew(this.api.basicAuthApi, refreshToken)
  }

  setAuth({ accessToken, refreshToken, accessTokenExpiresAt, refreshTokenExpiresAt }: AuthPayload) {
    this.replaceTokens({ accessToken, refreshToken, accessTokenExpiresAt, refreshTokenExpiresAt })
  }

  resetAuth() {
    this.replaceTokens({})
  }

  addListener(listener: AuthListener) {
    this.listeners.add(listener)
  }

  removeListener(listener: AuthListener) {
    this.listeners.delete(listener)
  }

  private replaceTokens(payload: AuthPayload | SignedOutPayload) {
    // Who hands over the tokens that are held already must not cut off their renewal.
    if (JSON.stringify(payload) !== JSON.stringify(this.tokens)) {
      // A renewal of the former tokens must neither bring them back nor hold up the next member.
      runningRenewal?.abandon()
      this.tokens = payload
      this.unansweredKey = undefined
    }
    this.listeners.forEach(listener => listener({ type: AuthEventType.AUTH_UPDATED, payload }))
  }

  private renew(api: AxiosInstance, refreshToken: string): Promise<void> {
    const request = new AbortController()
    const abandon = () => request.abort()
    const deadline = setTimeout(abandon, RENEWAL_TIMEOUT_MS)

    const finished = this.exchangeTokens(api, refreshToken, request.signal).finally(() => {
      clearTimeout(deadline)
      runningRenewal = undefined
    })
    runningRenewal = { finished, abandon }
    return finished
  }

  private async exchangeTokens(api: AxiosInstance, refreshToken: string, signal: AbortSignal) {
    const formerTokens = this.tokens
    const isAskedAgain = this.unansweredKey !== undefined
    const idempotenceKey = (this.unansweredKey ??= randomUuid())
    const abandoned = new Promise<never>((_resolve, reject) =>
      signal.addEventListener('abort', () => reject(new Error('The renewal was abandoned'))),
    )
    try {
      const answer = await Promise.race([
        retryOnLostConnection(() => refreshAccessToken(api)({ refreshToken, signal, idempotenceKey })),
        abandoned,
      ])
      if (this.tokens !== formerTokens) return

      note('Successfully refreshed')
      this.setAuth(answer)
      // What was meant for an earlier request may have run out.
      if (!isAskedAgain) this.renewedAt = Date.now()
    } catch (failure) {
      if (this.tokens !== formerTokens) return

      if (isRefused(failure)) this.unansweredKey = undefined
      if (isGrantRefused(failure)) {
        note('Refresh failed on server side', 'error')
        this.resetAuth()
      } else {
        note('Unable to Refresh, will try again later', 'warning')
      }
    }
  }
}
