import { Dimensions } from 'react-native'

import { toPxValue } from '@ui/styles/px'

const SIDE_SPACES = 48
const fullWidth = Dimensions.get('window').width - SIDE_SPACES

export const CARD_FULL_SIZE_WIDTH = toPxValue(fullWidth)

/** In a horizontal row the next card peeps in. */
export const CARD_HORIZONTAL_SIZE = { width: 0.95 * fullWidth }
