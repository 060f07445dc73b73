/*
 * Draws a black pay button whose text joins the action and the wallet, such as "Book with Apple
 * Pay".
 */
import { Pressable, StyleSheet, Text } from 'react-native'

import { phoneSystem } from '../device/device'
import type { PlatformPayButtonProps } from './types'

const VERBS = { buy: 'Buy', book: 'Book' }
/**
 * Worked out once, when the module loads, as phoneSystem doesn't change while the page runs.
 */
const SERVICE = phoneSystem === 'android' ? 'Google Pay' : 'Apple Pay'

/** Drawn like the phones' own button; what it opens is played. */
export function PlatformPayButton({ type, style, isDisabled, onPress }: PlatformPayButtonProps) {
  // The caller's style comes last and can override the look, even the faded one of a disabled
  // button.
  return (
    <Pressable
      role="button"
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.button, isDisabled && styles.disabled, style]}
    >
      <Text style={styles.text}>{`${VERBS[type]} with ${SERVICE}`}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
  },
  disabled: { opacity: 0.4 },
  text: { color: '#fff', fontSize: 17, fontWeight: '600' },
})
