import { useActionSheet } from '@expo/react-native-action-sheet'
import { useTranslation } from 'react-i18next'

import { updateUserPhoto } from '@/api/operations/account'
import { QUERY_USER } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { photos, type PhotoSource } from '@/platform/photos/photos'

const SOURCES: PhotoSource[] = ['camera', 'library']

export const useProfilePhoto = () => {
  const { t } = useTranslation()
  const { showActionSheetWithOptions } = useActionSheet()
  const invalidateQueries = useInvalidateQueries()
  const { mutate: upload, isLoading: isUploading } = usePlavernMutation(updateUserPhoto, {
    onSuccess: () => invalidateQueries([QUERY_USER]),
  })

  const pick = async (source: PhotoSource) => {
    try {
      const picture = await photos.pickSquare(source)
      if (picture) upload(picture)
    } catch (failure) {
      errorReporting.addBreadcrumb({
        category: 'imagePicker',
        message: failure instanceof Error ? failure.message : String(failure),
      })
    }
  }

  return {
    isUploading,
    editPhoto: () =>
      showActionSheetWithOptions(
        {
          title: t('Select Profile Photo'),
          options: [t('Take Photo from Camera'), t('Select Photo from Library'), t('Cancel')],
          cancelButtonIndex: SOURCES.length,
        },
        (index = SOURCES.length) => {
          const source = SOURCES[index]
          if (source) void pick(source)
        },
      ),
  }
}
