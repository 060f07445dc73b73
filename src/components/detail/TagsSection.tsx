import { useTranslation } from 'react-i18next'

import { getHostTags } from '@/api/operations/hosts'
import { QUERY_HOST_TAGS } from '@/api/queries/queryKeys'
import { STALE_TIME_1MIN } from '@/api/queries/staleTimes'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { BadgeCollection } from '@ui/badges/BadgeCollection'
import { Chip } from '@ui/badges/Chip'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { TitledSection } from '@ui/cards/TitledSection'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { BadgeCollectionSectionSkeleton } from './BadgeCollectionSectionSkeleton'

const TAG_COUNT = 6

type TagsSectionProps = Omit<Parameters<typeof getHostTags>[0], 'pageSize'>

const useFirstTags = (subject: TagsSectionProps, options?: { onError: undefined }) =>
  usePlavernInfiniteQuery([QUERY_HOST_TAGS, subject], getHostTags({ ...subject, pageSize: TAG_COUNT }), {
    // The section doesn't ask again for what the page has just read.
    staleTime: STALE_TIME_1MIN,
    ...options,
  })

/**
 * For a page whose own record is still on its way, so that both arrive together. Only the section tells of a failed
 * refresh.
 */
export const useFetchFirstTags = (subject: TagsSectionProps) => {
  useFirstTags(subject, { onError: undefined })
}

/** The first tags of the thing whose id is given. */
export function TagsSection(subject: TagsSectionProps) {
  const { t } = useTranslation()
  const { data, isLoading } = useFirstTags(subject)
  const tags = data?.pages[0]?.payload ?? []

  if (isLoading) return <BadgeCollectionSectionSkeleton count={TAG_COUNT} />
  if (tags.length === 0) return null
  return (
    <TitledSection title={t('Tags')}>
      <BadgeCollection>
        {tags.map(({ id, name }) => (
          <Chip
            key={id}
            state={SelectionState.Actionable}
            label={name}
            labelVariant="caption1"
            style={styles.tag}
          />
        ))}
      </BadgeCollection>
    </TitledSection>
  )
}

const styles = createStyles({ tag: { marginRight: SPACES[8], marginBottom: SPACES[8] } })
