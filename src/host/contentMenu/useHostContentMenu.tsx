/*
 * Sets a header button with the content menu for the given host and content type, and sets it anew
 * when either changes.
 */
import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'

import { HostContentMenu, type HostContentMenuProps } from './HostContentMenu'

/** Puts the menu into the header of the screen. */
export const useHostContentMenu = ({ hostId, contentType }: HostContentMenuProps) => {
  const navigation = useNavigation()

  // A layout effect runs before painting, so the header needn't first appear without its button.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HostContentMenu hostId={hostId} contentType={contentType} />,
    })
  }, [navigation, hostId, contentType])
}
