/*
 * Lists the host's video collections as sections of cards, page by page. Each collection that
 * useVideoCollections returns becomes one section through toSection, with its own heading, cards
 * and link. A card opens the video's detail screen, and the link opens VideoList with the whole
 * collection.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import type { CollectionVideoSummary, VideoCollection } from '@/api/records/ondemand'
import { VideoCard } from '@/components/ondemand/VideoCard'
import { InfiniteSectionList, type ListSection } from '@/host/tabs/InfiniteSectionList'
import { Screens } from '@/navigation/screens'
import { useVideoCollections } from '@/ondemand/videoReads'
import { SectionSkeleton } from '@ui/lists/SectionSkeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { toListedVideoCard } from './toListedVideoCard'

/** The host's collections, each with its first videos. */
export function OndemandVideos() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const collections = useVideoCollections()

  // The link text depends on SMALL_PAGE_SIZE because useVideoCollections asks for that many videos
  // per collection: a total equal to it needs no link, one video more brings it. Both uses must
  // change together.
  const toSection = ({
    id: collectionId,
    title,
    totalVideoCount,
    data,
  }: VideoCollection): ListSection<CollectionVideoSummary> => ({
    key: String(collectionId),
    title,
    data,
    renderItem: ({ item: video }) => (
      <VideoCard
        {...toListedVideoCard(video)}
        withInnerPadding={false}
        onPress={() =>
          navigation.navigate(Screens.COLLECTION_VIDEO_DETAIL, {
            videoId: video.id,
            showHeroImageSkeleton: !!video.image,
          })
        }
      />
    ),
    linkText: totalVideoCount > SMALL_PAGE_SIZE ? t('See all') : undefined,
    // The title goes along so that VideoList has its heading before any video has loaded.
    linkOnPress: () => navigation.navigate(Screens.VIDEO_LIST, { title, collectionId }),
    headerMarginLeft: SPACES[24],
    headerMarginRight: SPACES[24],
    initialSpace: 24,
  })

  return (
    <InfiniteSectionList
      query={collections}
      sections={collections.data?.pages.flatMap(({ payload }) => payload.map(toSection))}
      loadingSkeleton={
        <SectionSkeleton
          horizontal
          cardWidth={240}
          cardHeight={180}
          headerSpacing={SPACES[10]}
          itemSpacing={SPACES[12]}
          itemBorderRadius={RADIUS_PX.xl}
        />
      }
    />
  )
}
