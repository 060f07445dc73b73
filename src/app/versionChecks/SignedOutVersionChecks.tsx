import { useOldVersionChecker } from './useOldVersionChecker'
import { useUnsupportedVersionWarningChecker } from './useUnsupportedVersionWarningChecker'

/** Signed out these checks stand alone; signed in they begin the chain of prompts. */
export function SignedOutVersionChecks() {
  const { isLoading, isShowingSheet } = useUnsupportedVersionWarningChecker()
  useOldVersionChecker({ canShowSheet: !isLoading && !isShowingSheet })
  return null
}
