import type { TOptions } from 'i18next'
import { useTranslation } from 'react-i18next'

import { useHost } from '@/host/context/useHost'

import { getWordingContext, type HostWord } from '@/i18n/hostWording'

type HostTextOptions = TOptions & {
  /** The nouns in the text that the host may call by words of its own. */
  wording?: readonly HostWord[]
}

/** `useTranslation` for the screens of a host: texts speak of its classes, lessons or coaches. */
export const useHostTranslation = () => {
  const { t, i18n, ready } = useTranslation()
  const { host } = useHost()

  return {
    i18n,
    ready,
    t: (key: string, options: HostTextOptions = {}): string =>
      t(key, { ...options, context: getWordingContext(options.wording ?? [], host) }),
  }
}
