/*
 * Lists the questions of a post with a bar for each option, as long as its share of the answers. A
 * tap goes through useReactToPost, which applies answerPoll to the cached post at once and sends
 * the answer to the server. The new post then comes back in as a prop, so no answer is held in
 * local state here. After a success the post is read again for the current counts.
 */
import { View } from 'react-native'

import { putPollAnswer } from '@/api/operations/feed'
import type { FeedPost, PollOption } from '@/api/records/feed'
import { haptics } from '@/platform/haptics/haptics'
import { Pressable } from '@ui/buttons/Pressable'
import { QuizBar } from '@ui/notes/QuizBar'
import { Box } from '@ui/primitives/Box'
import { ExpandingView } from '@ui/primitives/ExpandingView'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

import { useReactToPost } from './useReactToPost'
import { useReadPostAgain } from './useReadPostAgain'

/**
 * The option is looked up within its question, so both ids are needed to place an answer.
 */
type PollAnswer = { questionId: number; optionId: number }

/** What the host asks its members; one tap answers. */
export function PostPolls({ post }: { post: FeedPost }) {
  const readAgain = useReadPostAgain(post.id)
  // The same PollAnswer goes to both functions: putPollAnswer sends it, answerPoll works out what
  // is shown until the server has replied.
  const { mutate } = useReactToPost(post, putPollAnswer, answerPoll)

  // The hook reads the post again only after a failure, so the read after a success is asked for
  // here. If that read fails, the error is dropped and the locally changed counts remain.
  const answer = (chosen: PollAnswer) => {
    haptics.impactMedium()
    // The others' answers have moved on, too.
    mutate(chosen, { onSuccess: () => void readAgain().catch(() => undefined) })
  }

  return post.pollQuestions.map(({ id, content, options }) => {
    // The total turns counts into shares: with 3 and 1 answers it is 4, and the bars get 0.75 and
    // 0.25. While nobody has answered, each share is set to 0, as 0 / 0 would give NaN and an
    // invalid width.
    const answersCount = options.reduce((sum, option) => sum + option.answersCount, 0)
    return (
      <VStack key={id} gap={SPACES[8]} role="radiogroup" aria-label={content}>
        <Text variant="caption2Caps" color={COLORS.black} bold>
          {content}
        </Text>
        {options.map(option => (
          <PollOptionRow
            key={option.id}
            option={option}
            share={answersCount > 0 ? option.answersCount / answersCount : 0}
            onPress={() => answer({ questionId: id, optionId: option.id })}
          />
        ))}
      </VStack>
    )
  })
}

/**
 * The share is a fraction from 0 to 1, which the row turns into a percentage.
 */
interface PollOptionRowProps {
  option: PollOption
  share: number
  onPress: () => void
}

/**
 * The chosen option is disabled: an answer can be moved to another option, but not withdrawn by a
 * second tap.
 */
function PollOptionRow({ option, share, onPress }: PollOptionRowProps) {
  const { content, answersCount, isAnsweredByMember } = option

  return (
    <Pressable
      role="radio"
      aria-checked={isAnsweredByMember}
      namedByContent
      disabled={isAnsweredByMember}
      onPress={onPress}
    >
      <Text variant="caption2Caps" color={COLORS.gray[500]}>
        {content}
      </Text>
      <View style={styles.bar}>
        <ExpandingView visible dimension="width">
          <Box
            width={`${share * 100}%`}
            minWidth={NUMBER_PADDING + String(answersCount).length * DIGIT_WIDTH}
          >
            <QuizBar
              backgroundColor={isAnsweredByMember ? COLORS.primary[500] : COLORS.gray[500]}
              textColor={isAnsweredByMember ? onPrimary : COLORS.white}
            >
              {answersCount}
            </QuizBar>
          </Box>
        </ExpandingView>
      </View>
    </Pressable>
  )
}

/** Moves the member's answer to a question from one option to another. */
const answerPoll = (post: FeedPost, { questionId, optionId }: PollAnswer): FeedPost => ({
  ...post,
  pollQuestions: post.pollQuestions.map(question =>
    question.id === questionId
      ? { ...question, options: question.options.map(option => choose(option, option.id === optionId)) }
      : question,
  ),
})

/**
 * Adds the new state and subtracts the old one. An option newly chosen goes from 4 to 4 + 1 - 0 =
 * 5, the one left from 3 to 3 + 0 - 1 = 2, and one chosen again keeps its count.
 */
const choose = (option: PollOption, isChosen: boolean): PollOption => ({
  ...option,
  isAnsweredByMember: isChosen,
  answersCount: option.answersCount + Number(isChosen) - Number(option.isAnsweredByMember),
})

// Of the number in a bar: however short the bar, the number stays whole.
const DIGIT_WIDTH = 11
/**
 * Added once per bar, next to the width of the digits: 7 needs at least 18 + 11 = 29, and 120
 * needs 18 + 33 = 51.
 */
const NUMBER_PADDING = 18

const styles = createStyles({ bar: { marginTop: SPACES[4] } })
