/*
 * Shows the detail screen of one video, with the actions that the member's access permits.
 * useVideo loads the record for the id in the screen's parameters; until it arrives a loading view
 * stands in, and a failed first load offers a retry. hasAccess then steers the page: with it come
 * the watch button, favourites and the PDF, without it the buy button and the memberships that
 * include the video.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { BaseDetailView } from '@/components/detail/BaseDetailView'
import { DetailDescriptionSection } from '@/components/detail/DetailDescriptionSection'
import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { DetailTitleSection } from '@/components/detail/DetailTitleSection'
import { HostedBySection } from '@/components/detail/HostedBySection'
import { VIDEO_STILL_RATIO, VideoDetailHeroImage } from '@/components/ondemand/VideoDetailHeroImage'
import { useHost } from '@/host/context/useHost'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { BuyButton } from '@/ondemand/BuyButton'
import { NavigationSection } from '@/ondemand/NavigationSection'
import { ViewPdfButton } from '@/ondemand/ViewPdfButton'
import { WatchButton } from '@/ondemand/WatchButton'
import { useVideo } from '@/ondemand/videoReads'

import { CollectionVideoFavoriteButton } from './CollectionVideoFavoriteButton'
import { OnDemandFeaturedMembershipsSection } from './OnDemandFeaturedMembershipsSection'

/** One video of a host: to watch, or to buy. */
export function CollectionVideoDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { host, hostId } = useHost()
  const { videoId, hideNavigationSection, showHeroImageSkeleton } = useScreenParams(
    Screens.COLLECTION_VIDEO_DETAIL,
  )
  const query = useVideo(videoId)
  const video = query.data

  // isLoadingError is true only when the first load failed, so a failed refetch keeps the video on
  // screen. This check must come before the next one, which would show the failure as endless
  // loading.
  if (query.isLoadingError) return <DetailLoadFailed onRetry={() => void query.refetch()} />
  if (!video) {
    return (
      <BaseDetailView
        isLoading
        heroImageAspectRatio={VIDEO_STILL_RATIO}
        showHeroImageSkeleton={showHeroImageSkeleton}
      />
    )
  }

  const { title, image, hasAccess, description, pdfAttachment, collectionId, collectionName } = video
  // Only a setting that is turned on stops the sale: while the host or its settings are missing,
  // this is true.
  const isForSale = !host?.ondemandSettings?.disableVideoRentals

  // The HLS link goes before the plain one. `||` also passes over an empty string, and with
  // neither link a press does nothing.
  const watch = () => {
    const url = video.hlsLink || video.link
    if (!url) return
    navigation.navigate(Screens.VIDEO_PLAYER, {
      url,
      watched: { kind: 'collectionVideo', hostId, collectionVideoId: videoId },
    })
  }

  // Without access and with rentals disabled, cta is false and there is no button. VideoList sets
  // hideNavigationSection, so a video opened from there has no link back to its collection. The
  // `!!` turns an empty string into false, because React Native can't render bare text outside a
  // Text element.
  return (
    <BaseDetailView
      heroImageComponent={
        image && <VideoDetailHeroImage uri={image} alt={title} hasAccess={hasAccess} onPress={watch} />
      }
      cta={
        hasAccess ? (
          <WatchButton onPress={watch} />
        ) : (
          isForSale && (
            <BuyButton
              query={query}
              onPress={() =>
                navigation.navigate(Screens.HOST_CHECKOUT, {
                  entityType: EntityType.ONDEMAND_VIDEO,
                  id: videoId,
                })
              }
            />
          )
        )
      }
    >
      <DetailTitleSection title={title} descriptorText={t('Video')} />
      {video.host && <HostedBySection hostName={video.host.name} hostImage={video.host.profileImage} />}
      {hasAccess && <CollectionVideoFavoriteButton video={video} />}
      {!!description && <DetailDescriptionSection description={description} />}
      {!!pdfAttachment && hasAccess && <ViewPdfButton url={pdfAttachment} />}
      {!hideNavigationSection && !!collectionName && (
        <NavigationSection
          title={t('Collection')}
          buttonText={collectionName}
          onPress={() => navigation.navigate(Screens.VIDEO_LIST, { title: collectionName, collectionId })}
        />
      )}
      {!hasAccess && <OnDemandFeaturedMembershipsSection videoId={videoId} />}
    </BaseDetailView>
  )
}
