import { ScrollView } from 'react-native'

import { QuizQuestionType } from '@/api/enumerations/wire'
import type { QuizOption, QuizQuestion } from '@/api/records/ondemand'
import { Pressable } from '@ui/buttons/Pressable'
import { QuizBar } from '@ui/notes/QuizBar'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

interface QuizQuestionItemProps {
  question: QuizQuestion
  chosenIds: number[]
  /** Without it the answer is final, and the options show which were right. */
  onChoose?: (optionId: number) => void
}

const getOptionColor = ({ isCorrect }: QuizOption, isChosen: boolean, isFinal: boolean) => {
  if (isFinal && isCorrect) return COLORS.green[500]
  if (!isChosen) return undefined
  return isFinal ? COLORS.danger[500] : COLORS.primary[500]
}

/** A question of a quiz with its possible answers. */
export function QuizQuestionItem({ question, chosenIds, onChoose }: QuizQuestionItemProps) {
  const { content, options, type } = question

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text variant="headline" role="heading">
        {content}
      </Text>
      <VStack gap={SPACES[10]}>
        {options.map(option => {
          const isChosen = chosenIds.includes(option.id)
          const color = getOptionColor(option, isChosen, !onChoose)
          return (
            <Pressable
              key={option.id}
              namedByContent
              role={type === QuizQuestionType.MULTIPLE_CHOICE ? 'checkbox' : 'radio'}
              aria-checked={isChosen}
              disabled={!onChoose}
              onPress={() => onChoose?.(option.id)}
            >
              <QuizBar
                backgroundColor={color ?? COLORS.white}
                textColor={color ? COLORS.white : COLORS.black}
              >
                {option.content}
              </QuizBar>
            </Pressable>
          )
        })}
      </VStack>
    </ScrollView>
  )
}

const styles = createStyles({
  page: { flexGrow: 1, justifyContent: 'center', gap: SPACES[16], padding: SPACES[24] },
})
