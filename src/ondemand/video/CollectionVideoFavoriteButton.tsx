/*
 * Shows a button that adds the video to the member's favourites or takes it out. Icon and label
 * follow video.isFavorite, and useFavoriteToggle picks the matching operation from the same
 * record. The button keeps no favourite state of its own: it changes when it's given a changed
 * video.
 */
import { useTranslation } from 'react-i18next'

import type { CollectionVideo } from '@/api/records/ondemand'
import { useHostContext } from '@/host/context/HostContext'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { PlavernIcon } from '@ui/icons/PlavernIcon'

import { useFavoriteToggle } from './useFavoriteToggle'

export function CollectionVideoFavoriteButton({ video }: { video: CollectionVideo }) {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const { mutate: toggle, isLoading } = useFavoriteToggle(video)

  return (
    <Button
      variant={ButtonVariant.SUBTLE}
      schema="secondary"
      leadingIcon={video.isFavorite ? PlavernIcon.StarFilled_20 : PlavernIcon.StarOutline_20}
      loading={isLoading}
      onPress={() => toggle({ videoId: video.id, hostId })}
    >
      {video.isFavorite ? t('Remove from favorites') : t('Favorite video')}
    </Button>
  )
}
