/*
 * Lays out the accounts a booking can be made for as a row of chips, with a button at the end that
 * opens the sheet for adding a child. The accounts and the chosen one are read from the checkout
 * state, and pressing an unchosen chip hands the account to selectAccount, which the chips then
 * reflect. A skeleton stands in until the cart has its entity. An info box follows the chips when
 * the chosen account has supportGuestBookingOnly set.
 */
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { useCheckout } from '@/checkout/core/useCheckout'
import { showSheet } from '@/navigation/showSheet'
import { SheetProviderContexts, Sheets } from '@/navigation/sheets'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { InfoBox } from '@ui/notes/InfoBox'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { ChipRow, ChipRowSkeleton } from '../ChipRow'

/**
 * Gives "Ada L." for Ada Lovelace, and plain "Ada" when the last name is null, missing or empty.
 */
const getShortName = ({ firstName, lastName }: { firstName: string; lastName?: string | null }) =>
  lastName ? `${firstName} ${lastName[0]}.` : firstName

/** For whom it is: the member or one of the children. */
export function AccountSection() {
  const { t } = useTranslation()
  const { user } = useAuth()
  const isLoading = useCheckout(({ cart }) => !cart.entity)
  const chosenAccount = useCheckout(({ cart }) => cart.memberAccount)
  const accounts = useCheckout(({ derivedData }) => derivedData.memberAccounts)
  const selectAccount = useCheckout(checkout => checkout.selectAccount)

  if (isLoading) return <ChipRowSkeleton />

  // The context ties the sheet to the checkout modal's providers; void drops the promise, so
  // nothing here waits for the sheet.
  const addAccount = () =>
    void showSheet(Sheets.ADD_CHILD_ACCOUNT, { context: SheetProviderContexts.CHECKOUT_MODAL })

  return (
    <VStack gap={SPACES[16]}>
      <ChipRow
        items={accounts.map(account => {
          // With no chosen account the right side is undefined, so no chip appears selected.
          const isChosen = account.id === chosenAccount?.id
          return {
            key: String(account.id),
            label:
              account.id === user.memberId
                ? t('host.checkout.accountSection.currentMemberItem.label')
                : getShortName(account),
            avatar: { isShown: true, imageUri: account.pictureUrl },
            state: isChosen ? SelectionState.Selected : SelectionState.Unselected,
            // A second press must not take away what was chosen for this account.
            onPress: () => !isChosen && selectAccount(account),
          }
        })}
        trailingItem={
          <Button
            variant={ButtonVariant.BEZELED}
            size={ButtonSize.MEDIUM_SMALL}
            rounded
            scalePressAnimation
            leadingIcon={PlavernIcon.PlusOutline_20}
            onPress={addAccount}
          >
            {t('host.checkout.accountSection.addButton.label')}
          </Button>
        }
      />
      {chosenAccount?.supportGuestBookingOnly && (
        <InfoBox>{t('host.checkout.accountSection.alreadyBookedWarning')}</InfoBox>
      )}
    </VStack>
  )
}
