/*
 * Draws a course as a row: the picture first, then the title with up to two smaller grey lines
 * below it. The status and the stand-by for a lacking picture are handed to `ImageWithOverlay`.
 */
import type { CourseSummary } from '@/api/records/ondemand'
import { Card } from '@ui/cards/Card'
import { ImageWithOverlay } from '@ui/media/ImageWithOverlay'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { CardPlaceholderImage } from './CardPlaceholderImage'

interface CourseCardProps {
  title: string
  /** What the course consists of. */
  descriptionText?: string
  durationText?: string
  imageUrl?: string | null
  status?: CourseSummary['status']
  onPress?: () => void
}

export function CourseCard({
  title,
  descriptionText,
  durationText,
  imageUrl,
  status,
  onPress,
}: CourseCardProps) {
  // The card's inner padding is off because the row brings its own at the sides. In the list of
  // texts `!!` turns an empty string into false, which React skips, so no bare string ends up
  // outside a `Text`.
  return (
    <Card onPress={onPress} withInnerPadding={false} backgroundColor="transparent">
      <HStack alignItems="center" gap={SPACES[16]} paddingH={SPACES[16]}>
        <ImageWithOverlay
          size="md"
          source={imageUrl}
          placeholderImageComponent={<CardPlaceholderImage cardType="course" />}
          status={status}
        />
        <VStack style={styles.texts}>
          <Text variant="subhead" numberOfLines={2}>
            {title}
          </Text>
          {[descriptionText, durationText].map(
            text =>
              !!text && (
                <Text key={text} variant="caption1" color={COLORS.gray[500]}>
                  {text}
                </Text>
              ),
          )}
        </VStack>
      </HStack>
    </Card>
  )
}

/**
 * Lets the texts shrink beside the picture, so that a long title wraps instead of running out of
 * the row.
 */
const styles = createStyles({ texts: { flexShrink: 1 } })
