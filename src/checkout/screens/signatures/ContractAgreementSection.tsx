/*
 * Shows the row that leads to the signatures screen for a membership's contract, with a box about
 * its minimum renewals where that applies. The cart's entity supplies the contract data, a host
 * feature flag decides whether the box may appear, and the tick follows the signature state kept
 * in the checkout.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import { Screens } from '@/navigation/screens'
import { InfoBox } from '@ui/notes/InfoBox'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { ContractRow } from './ContractRow'

/** The contract under which a membership is sold. */
export function ContractAgreementSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { enableClickToCancel } = useHostFeatureFlags()
  const entity = useCheckout(({ cart }) => cart.entity)
  const isSigned = useCheckout(({ documentsSignatureState }) => documentsSignatureState.isWaiverAccepted)

  const membership = entity?.type === EntityType.MEMBERSHIP ? entity.data : undefined
  // Undefined for other entities. Both undefined and 0 keep the box away.
  const count = membership?.minimumAutoRenews
  // The second entry is false when the contract does not renew by itself, so filter(Boolean)
  // removes it before the join. The first is there whenever the list is filled, which makes the
  // length check below enough.
  const information =
    enableClickToCancel && membership?.contractAgreement && count
      ? [
          t('host.checkout.contractAgreement.contractInfo.text', { count }),
          membership.isAutomaticallyRenewContractEnabled &&
            t('host.checkout.contractAgreement.contractRenews.text', { count }),
        ]
      : []

  return (
    <VStack gap={SPACES[8]}>
      <ContractRow
        text={t('host.checkout.contractAgreement.sign.label')}
        isSigned={isSigned}
        navigateToDetail={() => navigation.navigate(Screens.HOST_CHECKOUT_SIGNATURES)}
      />
      {information.length > 0 && <InfoBox>{information.filter(Boolean).join(' ')}</InfoBox>}
    </VStack>
  )
}
