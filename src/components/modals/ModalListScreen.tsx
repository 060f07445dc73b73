/*
 * Shows one paged list as a modal screen with a title and a close button but no back button.
 * Closing goes back on the screen's own navigation, in place of the header's default, which goes
 * back on the parent.
 */
import { useNavigation } from '@react-navigation/native'

import { PagedList, type PagedListProps } from '@/components/lists/PagedList'
import { COLORS } from '@ui/theme/colors'

import { ModalInfiniteScreenLayout } from './ModalInfiniteScreenLayout'

interface ModalListScreenProps<Item> extends PagedListProps<Item> {
  title: string
}

/** A modal screen of one paged list. */
export function ModalListScreen<Item>({ title, ...list }: ModalListScreenProps<Item>) {
  const navigation = useNavigation()

  // `list` is spread last, so a caller's `extraBottomSpace` replaces the 16.
  return (
    <ModalInfiniteScreenLayout
      title={title}
      navigation={navigation}
      noBackButton
      onClose={navigation.goBack}
      backgroundColor={COLORS.gray[100]}
    >
      <PagedList extraBottomSpace={16} {...list} />
    </ModalInfiniteScreenLayout>
  )
}
