/*
 * Loads one bought membership and lays out its page. The outer component owns the query and the
 * states of loading and failure, and `Sections` is rendered once there is a record, so everything
 * inside it can rely on one. The transfer check runs in the outer component and is handed down to
 * the actions at the bottom. Several sections depend on the status or on what the host and the
 * record provide, and drop out when there is nothing to show.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useAppEnvironmentParams } from '@/api/environments/AppEnvironmentContext'
import type { BoughtMembership } from '@/api/records/memberships'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { HostedBySection } from '@/components/detail/HostedBySection'
import { MembershipStatus } from '@/components/memberships/membershipStatus'
import { useHost } from '@/host/context/useHost'
import { getBoughtMembershipStatus } from '@/host/memberships/cards/boughtMembershipStatus'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Separator } from '@ui/cards/Separator'

import { useCanTransferMembership } from '../actions/transfer/useCanTransferMembership'
import { MembershipTitleSection } from '../MembershipTitleSection'
import { BoughtMembershipActions } from './BoughtMembershipActions'
import { BoughtMembershipContractSection, useContractStatusTexts } from './BoughtMembershipContractSection'
import { BoughtMembershipHoldersSection } from './BoughtMembershipHoldersSection'
import { BoughtMembershipMainInfoSection } from './BoughtMembershipMainInfoSection'
import { BoughtMembershipUsageLimitsSection } from './BoughtMembershipUsageLimitsSection'
import { useBoughtMembership } from './useBoughtMembership'

/** One membership that the member owns: what it gives, what is left of it, and how to end it. */
export function BoughtMembershipDetail() {
  const { boughtMembershipId } = useScreenParams(Screens.BOUGHT_MEMBERSHIP_DETAIL)
  const { webUrl } = useAppEnvironmentParams()
  // `isLoadingError` is set when the first read fails and there is no data at all. A later read
  // that fails keeps the old record on the page instead of replacing it with the error view.
  const {
    data: boughtMembership,
    isFetching,
    isLoadingError,
    refetch,
  } = useBoughtMembership({ boughtMembershipId })
  // Reads the same record: within the content, which gives way while it's read, it would never come to rest.
  const { canTransferMembership } = useCanTransferMembership({ boughtMembershipId })
  // Placed after all hooks of this component, since an earlier return would change their order
  // between renders.
  if (isLoadingError) return <DetailLoadFailed onRetry={() => void refetch()} />

  // Undefined until the record has arrived, and sharing is left out as long as it is. The link
  // points to the plan, not to the member's own record, so others can open it too.
  const plan = boughtMembership?.membership
  // `isFetching` is also true while an existing record is read again, so the page goes back to its
  // loading state after a change such as a transfer.
  return (
    <BaseDetailView
      isLoading={isFetching}
      shareInfo={plan && { content: { title: plan.name, url: `${webUrl}/m/${plan.id}` } }}
    >
      {boughtMembership && (
        <Sections boughtMembership={boughtMembership} canTransferMembership={canTransferMembership} />
      )}
    </BaseDetailView>
  )
}

interface SectionsProps {
  boughtMembership: BoughtMembership
  canTransferMembership: boolean
}

/**
 * Kept apart from the loading so that its hooks can take the record as given. It may be unmounted
 * whenever the record is read again, so state that must survive a refetch belongs in the parent.
 */
function Sections({ boughtMembership, canTransferMembership }: SectionsProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { host } = useHost()
  // Decides whether the host's row can be pressed. Without it `onPress` is undefined and the row
  // merely informs.
  const { allowNavigationToHost } = useScreenParams(Screens.BOUGHT_MEMBERSHIP_DETAIL)
  // Null without a contract, which removes the separator as well as the section.
  const contractStatusTexts = useContractStatusTexts({ boughtMembership })

  const { membership: plan, contractAgreement } = boughtMembership
  // Worked out from the record and the current time. The usage limits are shown for an active
  // membership alone, while the title gets whatever the status is.
  const status = getBoughtMembershipStatus(boughtMembership, useNowByMinute())

  // The text comes from the plan, the signature from the member's own agreement. A signature is
  // asked for when there is none yet, and also when one exists but the contract has changed since:
  // signed and up to date gives false, signed but outdated gives true.
  const openContract = () =>
    navigation.navigate(Screens.CONTRACT_AGREEMENT_SIGNATURE, {
      boughtMembershipId: boughtMembership.id,
      contractAgreementText: plan.contractAgreement ?? '',
      signature: contractAgreement?.document.signature,
      realSignature: contractAgreement?.document.realSignature ?? null,
      signedAt: contractAgreement?.createdAt,
      shouldCollectSignature:
        !boughtMembership.isContractAgreementSigned || !boughtMembership.isContractAgreementUpToDate,
    })

  return (
    <>
      <MembershipTitleSection name={plan.name} type={boughtMembership.type} membershipStatus={status} />
      <BoughtMembershipMainInfoSection boughtMembership={boughtMembership} />
      {status === MembershipStatus.ACTIVE && (
        <BoughtMembershipUsageLimitsSection boughtMembership={boughtMembership} />
      )}
      {host && (
        <HostedBySection
          hideTitle
          hostName={host.name}
          hostImage={host.profileImage}
          onPress={
            allowNavigationToHost
              ? () => navigation.navigate(Screens.HOST, { hostId: host.id, screen: Screens.HOST_ROOT })
              : undefined
          }
        />
      )}
      {!!plan.description && (
        <DetailDescriptionSection title={t('Description')} description={plan.description} />
      )}
      <BoughtMembershipHoldersSection boughtMembership={boughtMembership} />
      {contractStatusTexts && (
        <>
          <Separator />
          <BoughtMembershipContractSection
            contractStatusTexts={contractStatusTexts}
            onNavigateToContract={openContract}
          />
        </>
      )}
      <BoughtMembershipActions
        boughtMembership={boughtMembership}
        canTransferMembership={canTransferMembership}
      />
    </>
  )
}
