/*
 * Draws a question and its options, either to be answered or to look back on. The presence of
 * `onChoose` decides which: without it the options are disabled, and their colours and labels tell
 * right from wrong. The chosen ids belong to the parent, so a press only reports an option's id,
 * and the new look follows with the next render.
 */
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'

import { QuizQuestionType } from '@/api/enumerations/wire'
import type { QuizOption, QuizQuestion } from '@/api/records/ondemand'
import { Pressable } from '@ui/buttons/Pressable'
import { QuizBar } from '@ui/notes/QuizBar'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

interface QuizQuestionItemProps {
  question: QuizQuestion
  /**
   * Holds at most one id for a single choice, as `chooseOption` replaces the earlier one.
   */
  chosenIds: number[]
  /** Without it the answer is final, and the options show which were right. */
  onChoose?: (optionId: number) => void
}

/**
 * `open` and `chosen` serve while answering. Afterwards `right` and `wrong` take over, and `open`
 * remains for wrong options that were not chosen.
 */
const looks = {
  open: { backgroundColor: COLORS.white, textColor: COLORS.black },
  chosen: { backgroundColor: COLORS.primary[500], textColor: onPrimary },
  right: { backgroundColor: COLORS.green[500], textColor: COLORS.white },
  wrong: { backgroundColor: COLORS.danger[500], textColor: COLORS.white },
}

/**
 * The right options are tested first, so that a final answer shows them even if they were missed.
 * If 1 is right and only 3, a wrong one, was chosen, then 1 gets `right`, 3 gets `wrong` and an
 * unchosen wrong 2 stays `open`.
 */
const getOptionLook = ({ isCorrect }: QuizOption, isChosen: boolean, isFinal: boolean) => {
  if (isFinal && isCorrect) return looks.right
  if (!isChosen) return looks.open
  return isFinal ? looks.wrong : looks.chosen
}

/** A question of a quiz with its possible answers. */
export function QuizQuestionItem({ question, chosenIds, onChoose }: QuizQuestionItemProps) {
  const { t } = useTranslation()
  const { content, options, type } = question

  // Puts the verdict into words for screen readers, which can't convey the colours. While the
  // question is still to be answered the label is the bare content, so that it doesn't give the
  // answer away.
  const describe = (option: QuizOption, isChosen: boolean) => {
    if (onChoose || !(option.isCorrect || isChosen)) return option.content
    return `${option.content}, ${option.isCorrect ? t('Right answer') : t('Wrong answer')}`
  }

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text variant="headline" role="heading">
        {content}
      </Text>
      <VStack gap={SPACES[10]}>
        {options.map(option => {
          const isChosen = chosenIds.includes(option.id)
          return (
            <Pressable
              key={option.id}
              aria-label={describe(option, isChosen)}
              role={type === QuizQuestionType.MULTIPLE_CHOICE ? 'checkbox' : 'radio'}
              aria-checked={isChosen}
              disabled={!onChoose}
              onPress={() => onChoose?.(option.id)}
            >
              <QuizBar {...getOptionLook(option, isChosen, !onChoose)}>{option.content}</QuizBar>
            </Pressable>
          )
        })}
      </VStack>
    </ScrollView>
  )
}

/**
 * `flexGrow` lets a short question sit in the middle of the screen, while a long one can still
 * scroll.
 */
const styles = createStyles({
  page: { flexGrow: 1, justifyContent: 'center', gap: SPACES[16], padding: SPACES[24] },
})
