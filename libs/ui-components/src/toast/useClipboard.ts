/*
 * Gives a function that copies the value and confirms it with a toast, which appears only if the
 * clipboard reports success.
 */
import { setStringAsync } from 'expo-clipboard'

import { useToast } from '@ui/toast/toastContext'

interface ClipboardOptions {
  value: string
  copySuccessText: string
}

export const useClipboard = ({ value, copySuccessText }: ClipboardOptions) => {
  const { showToast } = useToast()

  return async () => {
    const isCopied = await setStringAsync(value)
    if (isCopied) showToast({ text: copySuccessText })
  }
}
