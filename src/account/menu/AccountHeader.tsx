import { useAuth } from '@/api/auth/AuthContext'
import { Avatar } from '@ui/images/Avatar'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function AccountHeader() {
  const { pictureUrl, firstName, lastName, email } = useAuth().user

  return (
    <HStack
      alignItems="center"
      gap={SPACES[16]}
      paddingH={SPACES[16]}
      paddingV={SPACES[12]}
      borderRadius={RADIUS_PX.xl}
      backgroundColor={COLORS.white}
    >
      <Avatar size="xl" sourceUri={pictureUrl} />
      <VStack flexShrink={1} gap={SPACES[2]}>
        <Text variant="callout" role="heading">{`${firstName} ${lastName}`}</Text>
        <Text variant="footnote" color={COLORS.blacks[100]} numberOfLines={1}>
          {email}
        </Text>
      </VStack>
    </HStack>
  )
}
