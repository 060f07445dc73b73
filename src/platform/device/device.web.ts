import { tabStorage } from '../tabStorage'

import type { PhoneSystem } from './types'

const PHONE_ENTRY = 'plavern-phone'

// The browser plays an iPhone, or an Android phone once the address carried ?phone=android.
const readPhoneSystem = (): PhoneSystem => {
  const asked = new URLSearchParams(globalThis.location?.search).get('phone')
  if (asked) tabStorage.setItem(PHONE_ENTRY, asked)
  return tabStorage.getItem(PHONE_ENTRY) === 'android' ? 'android' : 'ios'
}

export const phoneSystem: PhoneSystem = readPhoneSystem()

export const pageOrigin: string = globalThis.location?.origin ?? ''
