/*
 * Lets the member choose camera or library, picks a square picture and uploads it. The caller gets
 * a function that opens the menu and a flag that covers the upload, not the picking. A successful
 * upload refreshes the user, through which the new picture reaches the screens.
 */
import { useTranslation } from 'react-i18next'

import { updateUserPhoto } from '@/api/operations/account'
import { QUERY_USER } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { useOptionMenu } from '@/components/sheets/useOptionMenu'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { photos, type PhotoSource } from '@/platform/photos/photos'

export const useProfilePhoto = () => {
  const { t } = useTranslation()
  const showOptionMenu = useOptionMenu()
  const invalidateQueries = useInvalidateQueries()
  const { mutate: upload, isLoading: isUploading } = usePlavernMutation(updateUserPhoto, {
    onSuccess: () => invalidateQueries([QUERY_USER]),
  })

  const pick = async (source: PhotoSource) => {
    try {
      const picture = await photos.pickSquare(source)
      // Picking may end without a picture, and then nothing is uploaded.
      if (picture) upload(picture)
    } catch (failure) {
      // A failed pick leaves a breadcrumb with its message and is not shown to the member. Upload
      // failures don't pass through here, as the mutation isn't awaited.
      errorReporting.addBreadcrumb({
        category: 'imagePicker',
        message: failure instanceof Error ? failure.message : String(failure),
      })
    }
  }

  return {
    isUploading,
    editPhoto: () =>
      showOptionMenu({
        title: t('Select Profile Photo'),
        options: [
          { text: t('Take Photo from Camera'), onChoose: () => void pick('camera') },
          { text: t('Select Photo from Library'), onChoose: () => void pick('library') },
        ],
      }),
  }
}
