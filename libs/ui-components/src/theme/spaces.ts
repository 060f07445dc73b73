import { Platform, StyleSheet } from 'react-native'

import { toPxValue } from '@ui/styles/px'

// React Native gives browsers a whole pixel. Half of one they draw as the thinnest border the screen has.
const hairlineWidth = Platform.OS === 'web' ? 0.5 : StyleSheet.hairlineWidth

export const SPACES = {
  '0.5': toPxValue(hairlineWidth),
  0: '0px',
  1: '1px',
  2: '2px',
  3: '3px',
  4: '4px',
  5: '5px',
  6: '6px',
  7: '7px',
  8: '8px',
  9: '9px',
  10: '10px',
  11: '11px',
  12: '12px',
  13: '13px',
  14: '14px',
  15: '15px',
  16: '16px',
  18: '18px',
  20: '20px',
  22: '22px',
  24: '24px',
  28: '28px',
  30: '30px',
  32: '32px',
  36: '36px',
  40: '40px',
  42: '42px',
  44: '44px',
  50: '50px',
  56: '56px',
  62: '62px',
  64: '64px',
  66: '66px',
  72: '72px',
} as const
