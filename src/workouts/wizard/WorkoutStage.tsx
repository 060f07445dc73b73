/*
 * Shows the instructions of a step: its description and the video of its first attachment, both in
 * the scrolled part. Below that, and outside the scrolling, a box lists the scores that the next
 * stage will ask for. All of it is derived from `step`, and a press on the video opens the player.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { WorkoutComponent } from '@/api/records/workouts'
import { HtmlText } from '@/components/html/HtmlText'
import { useHtml } from '@/components/html/useHtml'
import { VideoDetailHeroImage } from '@/components/ondemand/VideoDetailHeroImage'
import { Screens } from '@/navigation/screens'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { useWorkoutScoringFormatters } from '../scoring/useWorkoutScoringFormatters'
import { getScoringSlots } from './wizardState'

/** What to do, and what will be asked afterwards. */
export function WorkoutStage({ step }: { step: WorkoutComponent }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { formatScoringType, formatScoringUnit } = useWorkoutScoringFormatters()
  const { description, attachments } = step.componentItem
  // Called even without a description, because hooks must run in the same order on each render.
  // The check in the markup decides whether the text is shown.
  const html = useHtml(description)
  // An empty list of attachments, or a first one without a video, leaves this undefined and the
  // image is left out.
  const video = attachments[0]?.collectionVideo
  // A video without a file has nothing to play, so it is hidden too. As a constant, the address
  // keeps its narrowed type inside the press handler.
  const videoUrl = video?.videoFile?.url
  // The scoring stage uses the same function, so the box names the same values in the same order.
  // Without slots the box is left out. A slot without a unit shows just its type, with no empty
  // brackets.
  const slots = getScoringSlots(step)

  return (
    <>
      <ScrolledScreenContent>
        <VStack gap={SPACES[16]} paddingH={SPACES[24]} paddingV={SPACES[12]}>
          {!!description && <HtmlText html={html} />}
          {!!video && !!videoUrl && (
            <VideoDetailHeroImage
              uri={video.image}
              alt={video.title}
              hasAccess
              borderRadius={RADIUS_PX.lg}
              onPress={() => navigation.navigate(Screens.VIDEO_PLAYER, { url: videoUrl })}
            />
          )}
        </VStack>
      </ScrolledScreenContent>
      {slots.length > 0 && (
        <VStack
          gap={SPACES[4]}
          marginH={SPACES[24]}
          marginBottom={SPACES[12]}
          padding={SPACES[16]}
          borderRadius={RADIUS_PX.xl}
          backgroundColor={COLORS.neutralAlpha[500]}
        >
          <Text variant="footnote">
            {t('When you finish with this step, just press next at the bottom and put your results in.')}
          </Text>
          <Text variant="footnoteBold">{t('Scorings')}</Text>
          {slots.map(({ place, type, unit }) => (
            <Text key={place} variant="footnote">
              {` • ${formatScoringType(type)}${unit ? ` (${formatScoringUnit(unit)})` : ''}`}
            </Text>
          ))}
        </VStack>
      )}
    </>
  )
}
