import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'

/** For a header whose title the screen itself knows. */
export const useScreenTitle = (title: string) => {
  const navigation = useNavigation()
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])
}
