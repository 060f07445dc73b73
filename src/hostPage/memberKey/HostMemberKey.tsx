/*
 * Shows the member's picture, name and email above a key, drawn as a barcode and written out below
 * it. The person comes from the signed-in user and is there at once, while the key is asked for
 * per host. That part loads, fails and retries inside the card without hiding the rest.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions } from 'react-native'

import { useAuth } from '@/api/auth/AuthContext'
import { getMemberGeneratedKey } from '@/api/operations/memberKeys'
import { QUERY_MEMBER_HOST_GENERATED_KEY } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { formatFullName } from '@/components/formatting/formatFullName'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { Card } from '@ui/cards/Card'
import { Avatar } from '@ui/images/Avatar'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { Barcode } from './Barcode'

/** The key that checks the member in at the host's door. */
export function HostMemberKey() {
  const navigation = useNavigation()
  const { user } = useAuth()

  return (
    <ModalScreenLayout navigation={navigation} noBackButton onClose={navigation.goBack}>
      <Card alignItems="center" gap={SPACES[24]} paddingV={SPACES[24]}>
        <HStack gap={SPACES[16]} alignItems="center" alignSelf="stretch">
          <Avatar size="xl" sourceUri={user.pictureUrl} />
          <VStack flex={1} gap={SPACES[4]}>
            <Text variant="headline">{formatFullName(user)}</Text>
            <Text variant="footnote" color={COLORS.blacks[100]}>
              {user.email}
            </Text>
          </VStack>
        </HStack>
        <MemberKey />
      </Card>
    </ModalScreenLayout>
  )
}

/**
 * The host's id is part of the query key, so the key of one host isn't shown at another.
 */
const useMemberKey = () => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_MEMBER_HOST_GENERATED_KEY, hostId], getMemberGeneratedKey(hostId))
}

/**
 * Goes through its states in order: loading, failed with nothing to show, answered without a key,
 * and the key itself.
 */
function MemberKey() {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const { data, isPending, isError, refetch } = useMemberKey()

  if (isPending) {
    // The first block has the barcode's height of 100, so the card hardly moves when the key
    // arrives.
    return (
      <VStack alignSelf="stretch" alignItems="center" gap={SPACES[12]}>
        <Skeleton width="100%" height="100px" />
        <Skeleton width="140px" height={SPACES[24]} borderRadius={RADIUS_PX.full} />
      </VStack>
    )
  }
  // A key that was loaded before stays on screen when a later read fails.
  if (!data && isError) return <LoadFailed onRetry={() => void refetch()} />
  // Covers an answer with a missing or empty key. A failure never gets this far without data, so
  // the text doesn't hide an error.
  if (!data?.key) {
    return (
      <Text variant="footnote" textAlign="center">
        {t('There is no key available at this moment.')}
      </Text>
    )
  }
  // The barcode may take three quarters of the window: 300 of 400. It draws nothing for a text
  // that it can't encode, and the written key below remains in that case.
  return (
    <VStack alignItems="center" gap={SPACES[12]}>
      <Barcode value={data.key} maxWidth={width * 0.75} />
      <Text variant="headline" textAlign="center">
        {data.key}
      </Text>
    </VStack>
  )
}
