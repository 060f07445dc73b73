/*
 * Shows a host as a single table row with avatar and name, under an optional "Hosted by" heading.
 * The row can lead somewhere, which depends on whether the caller gives a press handler.
 */
import { useTranslation } from 'react-i18next'

import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Avatar } from '@ui/images/Avatar'
import { VStack } from '@ui/primitives/Stack'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface HostedBySectionProps {
  hostName: string
  hostImage?: string | null
  hideTitle?: boolean
  /**
   * Its presence also decides on the chevron: without a handler the row shows no sign that it can
   * be pressed.
   */
  onPress?: () => void
}

export function HostedBySection({ hostName, hostImage, hideTitle = false, onPress }: HostedBySectionProps) {
  const { t } = useTranslation()

  // The row is marked as both top and bottom because it is the only one in its table.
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
