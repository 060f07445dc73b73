/*
 * Draws a video as a card with picture and texts side by side or one below the other. The single
 * flag `horizontal` sets the direction and with it the gap, picture size, width limit and title
 * lines, so these change together. The host's avatar and name join the title and time only on
 * request.
 */
import type { CollectionVideoSummary } from '@/api/records/ondemand'
import { Card } from '@ui/cards/Card'
import { Avatar } from '@ui/images/Avatar'
import { ImageWithOverlay } from '@ui/media/ImageWithOverlay'
import { Stack, HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CardPlaceholderImage } from './CardPlaceholderImage'

export interface VideoCardProps {
  title: string
  /** When the video came out. */
  timeText: string
  videoDurationText?: string
  imageUrl?: string
  host?: CollectionVideoSummary['host']
  status?: CollectionVideoSummary['status']
  onPress?: () => void
  /** The text beside the picture, not under it. */
  horizontal?: boolean
  /**
   * Off by default, so passing a `host` alone changes nothing on the card.
   */
  showHostInfo?: boolean
  withInnerPadding?: boolean
}

export function VideoCard({
  title,
  timeText,
  videoDurationText,
  imageUrl,
  host,
  status,
  onPress,
  horizontal = false,
  showHostInfo = false,
  withInnerPadding,
}: VideoCardProps) {
  // Joins two conditions, that the host is wanted and that there is one, so that avatar and name
  // appear or vanish together.
  const shownHost = showHostInfo ? host : undefined

  // In a row the title may take 2 lines; in a column it is cut after 1 and the whole is at most
  // 240px wide.
  return (
    <Card onPress={onPress} withInnerPadding={withInnerPadding} backgroundColor="transparent">
      <Stack
        direction={horizontal ? 'row' : 'column'}
        alignItems={horizontal ? 'center' : undefined}
        gap={horizontal ? SPACES[16] : SPACES[8]}
        maxWidth={horizontal ? undefined : '240px'}
      >
        <ImageWithOverlay
          size={horizontal ? 'sm' : undefined}
          source={imageUrl}
          placeholderImageComponent={<CardPlaceholderImage cardType="video" />}
          showPlayIcon
          status={status}
          videoDurationText={videoDurationText}
        />
        <HStack gap={SPACES[8]} style={styles.texts}>
          {shownHost && <Avatar size="lg" sourceUri={shownHost.profileImage} />}
          <VStack style={styles.texts}>
            <Text variant="subhead" numberOfLines={horizontal ? 2 : 1}>
              {title}
            </Text>
            {shownHost && (
              <Text variant="caption1" color={COLORS.gray[500]} numberOfLines={1}>
                {shownHost.name}
              </Text>
            )}
            <Text variant="caption1" color={COLORS.gray[500]}>
              {timeText}
            </Text>
          </VStack>
        </HStack>
      </Stack>
    </Card>
  )
}

/**
 * Used on the row of avatar and texts and again on the column inside it. Both have to shrink for a
 * long title to be cut within the card.
 */
const styles = createStyles({ texts: { flexShrink: 1 } })
