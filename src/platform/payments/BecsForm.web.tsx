/*
 * Plays the bank debit form with plain inputs. FIELDS drives both the inputs and the check, and
 * each change reports either the full details or undefined.
 */
import { useState } from 'react'
import { StyleSheet, Text, TextInput, View } from 'react-native'

import type { BecsDetails, BecsFormProps } from './types'

/**
 * The patterns meet trimmed text. A BSB number passes as 123-456 or 123456, an account number with
 * five to nine digits.
 */
const FIELDS: { part: keyof BecsDetails; label: string; pattern: RegExp }[] = [
  { part: 'name', label: 'Name on account', pattern: /\S/ },
  { part: 'email', label: 'Email', pattern: /^\S+@\S+\.\S+$/ },
  { part: 'bsbNumber', label: 'BSB number', pattern: /^\d{3}-?\d{3}$/ },
  { part: 'accountNumber', label: 'Account number', pattern: /^\d{5,9}$/ },
]

const EMPTY: BecsDetails = { name: '', email: '', bsbNumber: '', accountNumber: '' }

/** Asks for what the phones' form asks for. No bank is behind it. */
export function BecsForm({ companyName, style, formStyle = {}, onChange }: BecsFormProps) {
  const [details, setDetails] = useState(EMPTY)
  // Text colours and size are taken out by name; what remains styles the box of each input.
  const { placeholderColor, textColor, fontSize, textErrorColor, ...box } = formStyle

  const change = (part: keyof BecsDetails, text: string) => {
    const changed = { ...details, [part]: text }
    setDetails(changed)
    // Tests changed, as details still holds the texts of the last render. When a part stops
    // matching, undefined tells the parent that the details it got before no longer hold.
    const isComplete = FIELDS.every(field => field.pattern.test(changed[field.part].trim()))
    onChange(isComplete ? changed : undefined)
  }

  return (
    <View style={[styles.form, style]}>
      {FIELDS.map(({ part, label }) => (
        <TextInput
          key={part}
          value={details[part]}
          onChangeText={text => change(part, text)}
          aria-label={label}
          placeholder={label}
          placeholderTextColor={placeholderColor}
          style={[styles.field, box, { color: textColor, fontSize }]}
        />
      ))}
      <Text style={[styles.note, { color: placeholderColor }]}>
        {`You allow ${companyName} to debit this account. Payments are simulated here.`}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: 8 },
  field: { minHeight: 44, paddingHorizontal: 12 },
  note: { fontSize: 12 },
})
