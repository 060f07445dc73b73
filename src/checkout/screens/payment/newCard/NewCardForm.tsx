import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

import type { CardPaymentMethod } from '@/checkout/core/cart/cartTypes'
import { initialisePayments } from '@/checkout/core/payment/initialisePayments'
import { useCheckout } from '@/checkout/core/useCheckout'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { CardInputField } from '@/host/cardSetup/CardInputField'
import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { useCreateCard } from './useCreateCard'

interface NewCardFormProps {
  /** The card can't be taken yet: the payment account hangs on the home location. */
  isHomeLocationMissing?: boolean
  onCreated: (card: CardPaymentMethod) => void
}

/** Takes a card that the member hasn't saved. */
export function NewCardForm({ isHomeLocationMissing = false, onCreated }: NewCardFormProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const accountId = useCheckout(({ cart }) => cart.hostStripeAccount?.accountId)
  const [isCardValid, setIsCardValid] = useState(false)
  const { createCard, isCreating } = useCreateCard()

  // The card is made for the account that it will pay.
  useEffect(() => void initialisePayments(accountId ?? undefined), [accountId])

  const handleSave = async () => {
    const card = await createCard()
    // Who has gone back in the meantime doesn't want it.
    if (card && navigation.isFocused()) onCreated(card)
  }

  return (
    <ModalScreenLayout
      title={t('Add new card')}
      navigation={navigation}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      primaryButtonLabel={t('Save card')}
      primaryButtonDisabled={!isCardValid || isHomeLocationMissing}
      primaryButtonLoading={isCreating}
      primaryButtonOnPressAction={() => void handleSave()}
    >
      <Box paddingTop={SPACES[24]}>
        {isHomeLocationMissing ? (
          <Text>{t('Please select a home location on the previous screen before adding your card.')}</Text>
        ) : (
          <CardInputField disabled={isCreating} onCardChange={({ isValid }) => setIsCardValid(isValid)} />
        )}
      </Box>
    </ModalScreenLayout>
  )
}
