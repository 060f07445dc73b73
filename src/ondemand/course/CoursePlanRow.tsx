/*
 * Draws one item of the course plan: preview, title and a line of detail. It decides nothing about
 * access; the caller passes that in, and a locked row is greyed and can't be pressed.
 */
import { useTranslation } from 'react-i18next'

import { formatDurationMinimal } from '@/components/ondemand/durations'
import { Pressable } from '@ui/buttons/Pressable'
import { MediaItemPreview } from '@ui/media/MediaItemPreview'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import type { CoursePlanItem } from './coursePlan'

const PREVIEW_WIDTH = 115

interface CoursePlanRowProps {
  item: CoursePlanItem
  isUnlocked: boolean
  onPress: () => void
}

export function CoursePlanRow({ item, isUnlocked, onPress }: CoursePlanRowProps) {
  const { t } = useTranslation()
  const { kind, title, image, durationInSeconds, questionCount } = item
  // Only quizzes have a questionCount, so even a quiz with 0 questions takes the second branch.
  // For the others a duration of 0 or null passes through as it is, and the !! below keeps it from
  // being rendered: React Native fails on a bare 0 outside a Text.
  const detailText =
    questionCount === undefined
      ? durationInSeconds && formatDurationMinimal(durationInSeconds)
      : t('{{count}} questions', { count: questionCount })

  return (
    <Pressable namedByContent disabled={!isUnlocked} onPress={onPress} style={styles.row}>
      <MediaItemPreview type={kind} imageSrc={image} width={PREVIEW_WIDTH} height={SPACES[64]} />
      <VStack style={styles.texts}>
        <Text variant="subhead" numberOfLines={2} color={isUnlocked ? COLORS.black : COLORS.blacks[100]}>
          {title}
        </Text>
        {!!detailText && (
          <Text variant="caption1" color={COLORS.blacks[100]}>
            {detailText}
          </Text>
        )}
      </VStack>
    </Pressable>
  )
}

/**
 * The row is as high as its preview; flex gives the texts the remaining width, so long titles
 * wrap.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACES[16], height: SPACES[64] },
  texts: { flex: 1 },
})
