/*
 * Confirms the app's start and, if a notification was answered, sends the reply without any
 * screen. Only a `reply` wish goes on to `sendReply`, which takes the login from the running
 * `Auth` or else from storage. A failed send is reported with the permitted payload fields and
 * then thrown on to the caller.
 */
import { Auth, type AuthEvent } from '@/api/auth/Auth'
import { getAuthData, setAuthData } from '@/api/auth/authStorage'
import { openEnvironment } from '@/api/environments/openEnvironment'
import { getUser } from '@/api/operations/account'
import { postSendMessage } from '@/api/operations/messages'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import type { OpenedNotification } from '@/platform/push-notifications/types'
import { updates } from '@/platform/updates/updates'

import { readOpenedNotification, toReportedFields } from './readOpenedNotification'

const sendReply = async (reply: { hostId: number; message: string }) => {
  const { api } = openEnvironment()
  const auth = Auth.getInstance()
  // Tokens in memory win over stored ones, and `Auth` is then left as it is, so a running app
  // keeps its login.
  const found = auth.heldTokens ?? (await getAuthData())
  if (!found) throw new Error('Nobody is signed in')
  if (!auth.heldTokens) {
    auth.setApi(api)
    auth.setAuth(found)
  }

  // A renewal spends the stored login: without the new one the next start would sign the member out.
  let stored = Promise.resolve()
  const store = ({ payload }: AuthEvent) => {
    if (payload.accessToken) stored = setAuthData(payload).catch(errorReporting.captureException)
  }
  auth.addListener(store)
  try {
    const user = await getUser(api.authenticatedApi)()
    await postSendMessage(reply)({ api: api.authenticatedApi, user })
  } finally {
    auth.removeListener(store)
    // Waits for a renewed login to be written even when the send failed, as the phone may stop the
    // app once this work ends.
    await stored
  }
}

/** What the app does while it's loaded without its screens. Fails when an answer wasn't sent. */
export const runInBackground = async (answered?: OpenedNotification) => {
  await updates.confirmStart().catch(errorReporting.captureException)
  if (!answered) return

  const wish = readOpenedNotification(answered)
  if (wish.kind !== 'reply') return
  try {
    await sendReply(wish)
  } catch (cause) {
    const failure = new Error('A reply was not sent', { cause })
    errorReporting.captureException(failure, toReportedFields(answered.payload))
    throw failure
  }
}
