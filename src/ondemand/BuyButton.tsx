import { useTranslation } from 'react-i18next'

import { Button } from '@ui/buttons/Button'

interface BuyButtonProps {
  /** Tells whether the member has access. It's read again after a purchase: nobody is to buy twice. */
  query: { isFetching: boolean; isError: boolean; refetch: () => unknown }
  onPress: () => void
}

/** For who has no access, as far as the last answer tells. */
export function BuyButton({ query: { isFetching, isError, refetch }, onPress }: BuyButtonProps) {
  const { t } = useTranslation()

  if (isError && !isFetching) return <Button onPress={() => void refetch()}>{t('Try again')}</Button>
  return (
    <Button loading={isFetching} onPress={onPress}>
      {t('Buy now')}
    </Button>
  )
}
