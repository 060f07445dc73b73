import { useToast } from '@ui'

import { useFailureText } from './useFailureText'

/** Tells a person why something failed, where the screen itself has no place for it. */
export const useFailureToast = () => {
  const { showError } = useToast()
  const getFailureText = useFailureText()

  return (failure: unknown) => showError(getFailureText(failure))
}
