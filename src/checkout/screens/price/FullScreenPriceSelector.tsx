import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { Chip } from '@ui/badges/Chip'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { HStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { getDefaultQuickPriceOptions, type PriceLimits } from './getDefaultQuickPriceOptions'
import { PriceInputLarge } from './PriceInputLarge'
import { PriceSelectorWording } from './priceSelectorWording'

interface FullScreenPriceSelectorProps extends PriceLimits {
  initialPrice?: number
  setPrice: (price: number) => void
  wording?: PriceSelectorWording
}

/** Where an amount is typed, or taken from a few that are offered. */
export function FullScreenPriceSelector({
  initialPrice,
  setPrice,
  wording = PriceSelectorWording.PRICE,
  ...limits
}: FullScreenPriceSelectorProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  const [pendingPrice, setPendingPrice] = useState(initialPrice)

  const choose = (price: number) => {
    setPrice(price)
    navigation.goBack()
  }
  const handleSelect = () => {
    if (pendingPrice !== undefined) choose(pendingPrice)
  }

  return (
    <ModalScreenLayout
      title={
        wording === PriceSelectorWording.PRICE
          ? t('host.checkout.priceSelectionModal.title')
          : t('host.checkout.valueSelectionModal.title')
      }
      navigation={navigation}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      primaryButtonLabel={t('host.checkout.priceSelectionModal.confirmButton.label')}
      primaryButtonDisabled={pendingPrice === undefined}
      primaryButtonOnPressAction={handleSelect}
    >
      <PriceInputLarge
        initialPrice={initialPrice}
        onChangePrice={setPendingPrice}
        onSubmit={handleSelect}
        {...limits}
      />
      <HStack gap={SPACES[8]} justifyContent="center" flexWrap="wrap">
        {getDefaultQuickPriceOptions(limits).map(price => (
          <Chip
            key={price}
            label={formatHostCurrencyValue(price) ?? ''}
            state={SelectionState.Actionable}
            onPress={() => choose(price)}
          />
        ))}
      </HStack>
    </ModalScreenLayout>
  )
}
