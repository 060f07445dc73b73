import { useEffect, useState } from 'react'

import { buildConfig } from '@/config/buildConfig'
import { phoneSystem } from '@/platform/device/device'
import { payments } from '@/platform/payments/payments'

import { initialisePayments } from './initialisePayments'

// Google Pay is built, but not offered yet.
const isPlatformPayEnabled = phoneSystem === 'ios' && Boolean(buildConfig.APPLE_PAY_MERCHANT_ID)

/** Whether the phone's wallet can pay this connected account. */
export const useIsPlatformPaySupported = (accountId?: string) => {
  const [supportedAccountId, setSupportedAccountId] = useState<string>()

  useEffect(() => {
    let isCurrent = true
    const check = async () => {
      await initialisePayments(accountId)
      const isSupported = isPlatformPayEnabled && (await payments.isPlatformPaySupported())
      if (isCurrent && isSupported) setSupportedAccountId(accountId)
    }
    // A wallet that can't be asked is not offered.
    check().catch(() => undefined)
    return () => {
      isCurrent = false
    }
  }, [accountId])

  return accountId !== undefined && supportedAccountId === accountId
}
