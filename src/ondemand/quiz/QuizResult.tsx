/*
 * Sums up a finished quiz from the questions and answers in the route's parameters, without asking
 * the server. The total and the sign in each row both rest on `isAnsweredRight`, so they can't
 * disagree. A row opens the review of its question, and the button leaves the quiz altogether.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useScreenTitle } from '@/navigation/useScreenTitle'
import { Button } from '@ui/buttons/Button'
import { Icon } from '@ui/icons/Icon'
import { CancelCircleIcon, CheckCircleIcon, ChevronRightIcon } from '@ui/icons/semanticIcons'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { HStack, VStack } from '@ui/primitives/Stack'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { isAnsweredRight } from './quizAnswers'

/** How the member did in a quiz, question by question. */
export function QuizResult() {
  const { t } = useTranslation()
  const { bottom } = useSafeAreaInsets()
  // Typed as a native stack, because `pop` belongs to stacks and is missing from the general
  // navigation type.
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const { questions, answers } = useScreenParams(Screens.COURSE_QUIZ_RESULT)
  // A question counts once at least one right option was chosen, even beside a wrong one. If 1 and
  // 2 are right, the choice of 3 and 2 counts, and a question without an answer does not.
  const correctCount = questions.filter(question => isAnsweredRight(question, answers)).length

  useScreenTitle(t('Results'))

  // Pops this screen and the quiz beneath it in one go, so the member doesn't pass the questions
  // again. The focus check keeps a second press during the transition from popping two more
  // screens.
  const leaveQuiz = () => {
    if (navigation.isFocused()) navigation.pop(2)
  }

  return (
    <ScrolledScreenContent backgroundColor={COLORS.gray[100]}>
      <VStack gap={SPACES[16]} padding={SPACES[24]} paddingTop={SPACES[30]} marginBottom={bottom}>
        <Text variant="title3" textAlign="center" role="heading">
          {t('Congrats')}
        </Text>
        <Text variant="footnote" textAlign="center">
          {t('You got {{correctCount}}/{{totalCount}} answers correct!', {
            correctCount,
            totalCount: questions.length,
            count: questions.length,
          })}
        </Text>
        <TableView
          backgroundColor={COLORS.white}
          items={questions.map(question => ({
            key: String(question.id),
            text: question.content,
            textVariant: 'callout',
            rightElement: <Verdict isRight={isAnsweredRight(question, answers)} />,
            // A question without an entry is passed on with an empty list, so its review marks the
            // right options and no wrong ones.
            onPress: () =>
              navigation.navigate(Screens.COURSE_QUIZ_QUESTION_REVIEW, {
                question,
                chosenIds: answers[question.id] ?? [],
              }),
          }))}
        />
        <Button onPress={leaveQuiz}>{t('Exit')}</Button>
      </VStack>
    </ScrolledScreenContent>
  )
}

/**
 * The first icon carries a label, since its shape and colour tell a screen reader nothing. The
 * chevron only hints that the row can be opened and has no label.
 */
function Verdict({ isRight }: { isRight: boolean }) {
  const { t } = useTranslation()

  return (
    <HStack gap={SPACES[8]}>
      <Icon
        name={isRight ? CheckCircleIcon : CancelCircleIcon}
        color={isRight ? COLORS.success[500] : COLORS.danger[500]}
        aria-label={isRight ? t('Right answer') : t('Wrong answer')}
      />
      <Icon name={ChevronRightIcon} color={COLORS.gray[500]} />
    </HStack>
  )
}
