/*
 * Draws the place of an event as one line of text, with an icon if it can be joined online.
 * isOnline is looked at first, and a location beside it turns "Online" into "Hybrid".
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface EventCardLocationProps {
  isOnline?: boolean
  location?: string | null
}

export function EventCardLocation({ isOnline, location }: EventCardLocationProps) {
  // An online event with a location shows the word "Hybrid" and not the location itself.
  if (isOnline) return <OnlineLocation isHybrid={Boolean(location)} />
  // Null, undefined and an empty text all draw nothing.
  return location ? <LocationText>{location}</LocationText> : null
}

function OnlineLocation({ isHybrid }: { isHybrid: boolean }) {
  const { t } = useTranslation()
  return (
    <View style={styles.row}>
      <Icon
        name={isHybrid ? PlavernIcon.HybridOutline_20 : PlavernIcon.LivestremOutline_20}
        size="sm"
        color={COLORS.blacks[300]}
      />
      <LocationText>{isHybrid ? t('Hybrid') : t('Online')}</LocationText>
    </View>
  )
}

/**
 * Shared by both cases, so a place and the online wording look alike and are cut after one line.
 */
function LocationText({ children }: { children: string }) {
  return (
    <Text variant="caption1" color={COLORS.blacks[300]} numberOfLines={1}>
      {children}
    </Text>
  )
}

const styles = createStyles({ row: { flexDirection: 'row', alignItems: 'center', gap: SPACES[4] } })
