/*
 * Collects the signature in the form that the host's waiver settings ask for, below the lines
 * being agreed to. The value belongs to the parent: each change sends a whole new signature in
 * which the other form is null, so a drawing and a name are never set together from here.
 */
import { useTranslation } from 'react-i18next'

import { useHost } from '@/host/context/useHost'
import { BorderedCard } from '@ui/cards/BorderedCard'
import { InputSize } from '@ui/inputs/inputLooks'
import { TextInput } from '@ui/inputs/TextInput'
import { InfoBox } from '@ui/notes/InfoBox'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { HandwrittenSignaturePad } from './HandwrittenSignaturePad'
import type { Signature } from './signature'

interface SignatureInputProps {
  signature: Signature
  setSignature: (signature: Signature) => void
  /** What the member accepts by signing. */
  agreementLines?: string[]
}

/** Takes a signature as the host wants it: drawn, or as a typed name. */
export function SignatureInput({ signature, setSignature, agreementLines = [] }: SignatureInputProps) {
  const { t } = useTranslation()
  const { host } = useHost()
  // Drawing is the default, both while the host is absent and when it lacks the setting; only an
  // explicit false leads to the typed name.
  const isHandwritten = host?.waiverSettings?.enableRealSignatures ?? true

  // The text itself is the key, so the lines have to differ from one another.
  const lines = agreementLines.map(line => (
    <Text key={line} variant="subhead">
      {line}
    </Text>
  ))

  if (isHandwritten) {
    // Clearing the pad reports null, which leaves both forms null.
    return (
      <VStack gap={SPACES[12]}>
        {lines}
        <HandwrittenSignaturePad
          signature={signature.handwritten}
          onSignatureChange={handwritten => setSignature({ handwritten, name: null })}
        />
        <InfoBox>{t('host.checkout.agreements.signWithFinger')}</InfoBox>
      </VStack>
    )
  }
  // Deleting the typed name leaves an empty string and not null, so a check for null alone would
  // take it for a signature.
  return (
    <BorderedCard>
      <VStack gap={SPACES[12]} padding={SPACES[16]}>
        {lines}
        <TextInput
          handwriting
          size={InputSize.LARGE}
          placeholder={t('Full Name')}
          value={signature.name ?? ''}
          onChangeText={name => setSignature({ handwritten: null, name })}
          nativeInputProps={{ autoCorrect: false, autoCapitalize: 'words', autoComplete: 'name' }}
        />
      </VStack>
    </BorderedCard>
  )
}
