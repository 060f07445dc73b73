import type { ViewProps } from 'react-native'

import { addPageRules } from './addPageRules'
import type { TouchArea } from './types'

// A layer below the content, as large as the pressable and at least 44 px.
addPageRules(
  '[data-touch-area]::after{content:"";position:absolute;z-index:-1;inset:min(0px,calc(50% - 22px))}',
)

const dataSet = { touchArea: '' }

/** Given to a pressable: whatever it looks like, a finger finds at least 44 px of it. */
export const useTouchArea = (onLayout?: ViewProps['onLayout']): TouchArea => ({ dataSet, onLayout })
