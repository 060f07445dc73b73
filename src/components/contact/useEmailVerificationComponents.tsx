/*
 * Holds the state of a mailed-code form and hands its parts to the caller: the content to render,
 * a flag that disables submitting, a loading flag and a press handler. The typed code reaches the
 * same check from two sides, when the field loses focus with a full code and when the caller's
 * button is pressed. A check runs the request first and the caller's follow-up second, and counts
 * as passed only when both succeed. Asking for another code runs beside this with its own state.
 */
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { readStatus } from '@/api/core/errors'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { type EmailVerificationAnswer, sendVerificationEmail, verifyEmail } from '@/api/operations/account'
import { useFailureToast } from '@/api/queries/useFailureToast'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

import { CODE_LENGTH, CodeInput } from './CodeInput'

interface EmailVerificationOptions {
  email?: string
  /** The caller is busy with what follows the verification. */
  isLoading?: boolean
  /** When what follows fails, the check has failed too. */
  onSuccess: (answer: EmailVerificationAnswer) => void | Promise<void>
}

/** The field for the mailed code, with all it takes to check the code and to ask for another one. */
export const useEmailVerificationComponents = ({
  email,
  isLoading = false,
  onSuccess,
}: EmailVerificationOptions) => {
  const { t } = useTranslation()
  const { bareApi } = useApi()
  const { showToast, showError, hideError } = useToast()
  const showFailure = useFailureToast()
  const inputRef = useRef<{ focus: () => void }>(null)
  // Kept as text, so leading zeros survive and the length can be compared with CODE_LENGTH.
  const [code, setCode] = useState('')
  const [isVerifying, setIsVerifying] = useState(false)
  // Goes from allowed to running, then to used on success or back to allowed on failure. Nothing
  // leads out of used, so the button stays disabled after one successful resend until the hook is
  // mounted anew.
  const [resend, setResend] = useState<'allowed' | 'running' | 'used'>('allowed')

  // Doesn't look at the code's length itself: the blur handler and isSubmitDisabled do that before
  // it is called.
  const verify = async () => {
    // The last digit and the button may both ask for it.
    if (isVerifying) return
    if (!email) return showError(t('Email cannot be empty'))

    hideError()
    setIsVerifying(true)
    try {
      // The follow-up is awaited inside the try, so its rejection is shown as a refusal too, and
      // the loading flag stays on until it has finished.
      await onSuccess(await verifyEmail(bareApi)({ email, code }))
    } catch (failure) {
      showError(t(getRefusalText(failure)))
      // Emptying the field also keeps the next blur from sending the refused code again.
      setCode('')
      inputRef.current?.focus()
    } finally {
      setIsVerifying(false)
    }
  }

  const resendCode = async () => {
    if (!email) return showError(t('Email cannot be empty'))

    setResend('running')
    try {
      await sendVerificationEmail(bareApi)({ email })
      setResend('used')
      inputRef.current?.focus()
      showToast({ text: t('A new 5-digit code was sent to {{email}}', { email }) })
    } catch (failure) {
      // A failed request doesn't use up the resend, so the member can press again.
      setResend('allowed')
      showFailure(failure)
    }
  }

  return {
    verificationContent: (
      <VStack alignItems="center" gap={SPACES[32]}>
        <CodeInput
          ref={inputRef}
          value={code}
          onChange={setCode}
          onBlur={() => void (code.length === CODE_LENGTH && verify())}
          accessibilityLabel={t('Enter the 5-digit code sent to {{email}}', { email })}
        />
        <VStack minWidth="50%" gap={SPACES[8]}>
          <Text variant="footnote" color={COLORS.secondary[500]} textAlign="center">
            {t("Didn't receive a code?")}
          </Text>
          <Button
            size={ButtonSize.SMALL}
            variant={ButtonVariant.SUBTLE}
            schema="secondary"
            disabled={resend === 'used'}
            loading={resend === 'running'}
            onPress={() => void resendCode()}
          >
            {t('Resend code')}
          </Button>
        </VStack>
      </VStack>
    ),
    isSubmitDisabled: code.length < CODE_LENGTH,
    isLoading: isVerifying || isLoading,
    handleOnVerifyPress: () => void verify(),
  }
}

/**
 * Keyed by HTTP status. The texts are translation keys, which verify passes through t.
 */
const REFUSALS: Partial<Record<number, string>> = {
  404: 'The code you entered is invalid',
  400: 'Please try again in a few minutes',
}

/**
 * A failure with another status, such as 500, or one thrown by onSuccess without a listed status,
 * gets the general text.
 */
const getRefusalText = (failure: unknown) =>
  REFUSALS[readStatus(failure)] ?? 'We could not verify your email address'
