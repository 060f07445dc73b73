import { useTranslation } from 'react-i18next'

import { Avatar, COLORS, Icon, PlavernIcon, SPACES, TableViewItem, Text, VStack } from '@ui'

interface HostedBySectionProps {
  hostName: string
  hostImage?: string | null
  hideTitle?: boolean
  onPress?: () => void
}

export function HostedBySection({ hostName, hostImage, hideTitle = false, onPress }: HostedBySectionProps) {
  const { t } = useTranslation()

  return (
    <VStack gap={SPACES[8]}>
      {!hideTitle && (
        <Text variant="headline" role="heading">
          {t('Hosted by')}
        </Text>
      )}
      <TableViewItem
        isTop
        isBottom
        backgroundColor={COLORS.gray[100]}
        leftElement={<Avatar size="lg" sourceUri={hostImage} />}
        text={hostName}
        rightElement={
          onPress && <Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.blacks[500]} />
        }
        onPress={onPress}
      />
    </VStack>
  )
}
