/*
 * Shows one plan on sale, found by the id in the route, with a button that leads to the checkout.
 * usePlan supplies the record, and the title, duration, host and description are drawn once it is
 * there. The host comes from context rather than from the plan.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { HostedBySection } from '@/components/detail/HostedBySection'
import { PropertiesSection } from '@/components/detail/PropertiesSection'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHost } from '@/host/context/useHost'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'

import { MembershipTitleSection } from '../MembershipTitleSection'
import { MembershipDuration } from './MembershipDuration'
import { usePlan } from './usePlan'

/** One plan on sale. */
export function MembershipDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { membershipId } = useScreenParams(Screens.MEMBERSHIP_DETAIL)
  const { host } = useHost()
  // FetchedBasicMembershipCard reads through the same hook, so the plan may already be cached and
  // visible while it is fetched again. isLoadingError stands for a failed first load only; a
  // failed refresh leaves the plan on screen.
  const { data: membership, isFetching, isLoadingError, refetch } = usePlan({ membershipId })

  // Uses the id from the route, so it doesn't depend on the loaded record.
  const buy = () =>
    navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.MEMBERSHIP, id: membershipId })

  return (
    <BaseDetailView
      isLoading={isFetching}
      cta={
        <Button size={ButtonSize.LARGE} onPress={buy}>
          {t('Buy now')}
        </Button>
      }
    >
      {isLoadingError && <LoadFailed onRetry={() => void refetch()} />}
      {membership && (
        <>
          <MembershipTitleSection name={membership.name} type={membership.type} />
          <PropertiesSection>
            <MembershipDuration membership={membership} />
          </PropertiesSection>
          {host && <HostedBySection hideTitle hostName={host.name} hostImage={host.profileImage} />}
          {!!membership.description && (
            <DetailDescriptionSection title={t('Description')} description={membership.description} />
          )}
        </>
      )}
    </BaseDetailView>
  )
}
