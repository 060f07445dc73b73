import { getFailureText } from './failureText'
import { useToast } from '@ui/toast/toastContext'

import { SignInRefusal } from '@/api/auth/SignInRefusal'

/** Tells a person why something failed, where the screen itself has no place for it. */
export const useFailureToast = () => {
  const { showError } = useToast()

  return (failure: unknown) =>
    showError(failure instanceof SignInRefusal ? failure.message : getFailureText(failure))
}
