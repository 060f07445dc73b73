/*
 * Shows for whom a booking or waitlist place can be withdrawn. Usually the accounts form a select
 * that reports the chosen key to the parent, which holds the choice. As soon as one entry is an
 * appointment's waitlist request, they become a plain list without a choice. Both forms draw their
 * entries with the same row.
 */
import { useTranslation } from 'react-i18next'

import { PersonItem } from '@/components/people/PersonItem'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Select } from '@ui/selects/Select'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import type { Withdrawal } from './withdrawals'

interface WithdrawalChoiceProps {
  withdrawals: Withdrawal[]
  chosenKey?: string
  onChoose: (key: string) => void
}

export function WithdrawalChoice({ withdrawals, chosenKey, onChoose }: WithdrawalChoiceProps) {
  const { t } = useTranslation()

  // The request goes as a whole, whoever it is for.
  if (withdrawals.some(({ kind }) => kind === 'appointment-waitlist')) {
    // `onChoose` is never called from this list, so the parent's key stays as it was.
    return (
      <VStack gap={SPACES[8]} alignItems="flex-start">
        {withdrawals.map(withdrawal => (
          <WithdrawalRow key={withdrawal.key} withdrawal={withdrawal} />
        ))}
      </VStack>
    )
  }

  return (
    <Select
      value={chosenKey}
      onChange={onChoose}
      label={withdrawals.length > 1 ? t('Select Account') : undefined}
      noItemsText={t('No accounts available.')}
      itemHeight={SPACES[44]}
      items={withdrawals.map(withdrawal => ({
        key: withdrawal.key,
        // The select hands in the text colour, and the row uses it for the name and the tag alike.
        // In the plain list above it is left undefined.
        content: (textColor: string) => <WithdrawalRow withdrawal={withdrawal} textColor={textColor} />,
      }))}
    />
  )
}

interface WithdrawalRowProps {
  withdrawal: Withdrawal
  textColor?: string
}

function WithdrawalRow({ withdrawal: { member, distinction }, textColor }: WithdrawalRowProps) {
  const { t } = useTranslation()
  // Needs an entry for each value that `distinction` can have. A withdrawal without one gets no
  // tag.
  const distinctions = { waitlist: t('Waitlist'), online: t('Online'), 'in-person': t('In-person') }

  return (
    <HStack flexShrink={1} alignItems="center" gap={SPACES[8]}>
      <PersonItem {...member} textColor={textColor} />
      {distinction && (
        <Text variant="caption1" bold color={textColor} style={styles.distinction}>
          {distinctions[distinction]}
        </Text>
      )}
    </HStack>
  )
}

// A long name gives way.
const styles = createStyles({ distinction: { flexShrink: 0 } })
