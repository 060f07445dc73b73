import { useFailureText } from '@/api/queries/useFailureText'
import { useToast } from '@ui'

import { SignInRefusal } from './SignInRefusal'

/** Tells a person why something failed, where the screen itself has no place for it. */
export const useFailureToast = () => {
  const { showError } = useToast()
  const getFailureText = useFailureText()

  return (failure: unknown) =>
    showError(failure instanceof SignInRefusal ? failure.message : getFailureText(failure))
}
