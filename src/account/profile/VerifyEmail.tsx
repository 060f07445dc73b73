/*
 * Confirms the address handed over by the previous screen and then writes it to the account. The
 * verification hook supplies the input, the button's state and the press handler, and receives the
 * account update as its success callback. The user is read again after the update, whatever its
 * outcome, and success returns the member to the profile.
 */
import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import { StackActions, useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { updateUserEmail } from '@/api/operations/account'
import { QUERY_USER } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useEmailVerificationComponents } from '@/components/contact/useEmailVerificationComponents'
import { AuthScreenLayout } from '@/components/screens/AuthScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useToast } from '@ui/toast/toastContext'

/** Takes the mailed code; only then does the address change. */
export function VerifyEmail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { email } = useScreenParams(Screens.ACCOUNT_VERIFY_EMAIL)
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const { showToast } = useToast()
  const invalidateQueries = useInvalidateQueries()

  // There is no catch: a failed update rejects after the refresh has been started, so the toast
  // and the navigation below are skipped and the error goes on to the caller.
  const changeEmail = async () => {
    try {
      await updateUserEmail({ email })({ api, user })
    } finally {
      // Also after a failure: nobody may know which address holds.
      void invalidateQueries([QUERY_USER])
    }
    showToast({ text: t("Congrats! You've successfully changed your email.") })
    // Pops back to the profile instead of going back one step, which would land on the form for
    // the address. The focus check leaves a member alone who has moved elsewhere.
    if (navigation.isFocused()) navigation.dispatch(StackActions.popTo(Screens.ACCOUNT_EDIT_PROFILE))
  }
  const { verificationContent, isSubmitDisabled, isLoading, handleOnVerifyPress } =
    useEmailVerificationComponents({ email, onSuccess: changeEmail })

  return (
    <AuthScreenLayout
      header={t('Verify your email')}
      subheader={t('Enter the 5-digit code sent to {{email}}', { email })}
      safeAreaBottom={false}
      bottomTabBarHeight={useBottomTabBarHeight()}
      primaryButtonLabel={t('Verify')}
      primaryButtonDisabled={isSubmitDisabled}
      primaryButtonLoading={isLoading}
      primaryButtonOnPressAction={handleOnVerifyPress}
    >
      {verificationContent}
    </AuthScreenLayout>
  )
}
