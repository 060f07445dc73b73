import { type RouteProp, useRoute } from '@react-navigation/native'

import type { RootParamList } from './params'
import type { Screens } from './screens'

/** What the current screen was opened with; its name tells the types. */
export const useScreenParams = <Name extends Screens>(
  _name: Name,
): RouteProp<RootParamList, Name>['params'] => useRoute<RouteProp<RootParamList, Name>>().params
