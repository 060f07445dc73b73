import { createNavigationContainerRef } from '@react-navigation/native'

import type { RootParamList } from './params'

/** Navigation for code outside screens. */
export const navigationRef = createNavigationContainerRef<RootParamList>()
