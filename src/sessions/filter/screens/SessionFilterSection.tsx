/*
 * Shows one kind of filter item as a titled block with a link to the screen where more can be
 * chosen. It reads and edits the shared selection directly, so a removed badge disappears here at
 * once, while the schedule changes only when the selection is applied.
 */
import { useTranslation } from 'react-i18next'

import type { FilterItemType } from '@/sessions/filter/sessionFilter'
import { useSessionFilterSelection } from '@/sessions/filter/SessionFilterContext'
import { Badge } from '@ui/badges/Badge'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { Avatar } from '@ui/images/Avatar'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface SessionFilterSectionProps {
  title: string
  type: FilterItemType
  onSelect: () => void
}

/** What the member has chosen of one kind, each with a cross that drops it. */
export function SessionFilterSection({ title, type, onSelect }: SessionFilterSectionProps) {
  const { t } = useTranslation()
  const { filterSelection, removeItemByIdForType } = useSessionFilterSelection()
  // The type's value is also the name of the list in the selection.
  const items = filterSelection[type]

  // Removing takes the type along with the id, because a tag and a teacher may have the same
  // number. The double negation makes a missing or empty image false, so no empty string ends up
  // as loose text outside a Text.
  return (
    <VStack>
      <SectionHeader title={title} linkText={t('Select')} linkOnPress={onSelect} showLinkArrow />
      {items.length > 0 && (
        <HStack flexWrap="wrap" gap={SPACES[8]}>
          {items.map(({ id, label, image }) => (
            <Badge key={id} style={styles.badge} onCancel={() => removeItemByIdForType(id, type)}>
              <HStack alignItems="center" gap={SPACES[8]} flexShrink={1}>
                {!!image && <Avatar sourceUri={image} size="md" />}
                <Text variant="caption1" numberOfLines={1} style={styles.label}>
                  {label}
                </Text>
              </HStack>
            </Badge>
          ))}
        </HStack>
      )}
    </VStack>
  )
}

/**
 * Together these keep a long label inside the row: the badge grows no wider than its line, and the
 * label shrinks and is cut off.
 */
const styles = createStyles({
  badge: { maxWidth: '100%' },
  label: { flexShrink: 1 },
})
