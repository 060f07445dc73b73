/*
 * Draws a line of consent with a link to the privacy policy and a switch, tied to one field of a
 * form. The exported component deals with react-hook-form, and the inner one knows just a value
 * and a callback.
 */
import { useController } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { buildConfig } from '@/config/buildConfig'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { HStack } from '@ui/primitives/Stack'
import { Switch } from '@ui/selects/Switch'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export function PrivacyPolicyAgreementField({ name }: { name: string }) {
  // Without a `control`, the form is taken from context, so this has to be rendered within a
  // `FormProvider`.
  const { field } = useController({ name })
  // `Boolean` turns an unset field into false, so the switch starts off and gets a definite value
  // from the first render.
  return <PrivacyPolicyAgreement value={Boolean(field.value)} onValueChange={field.onChange} />
}

interface PrivacyPolicyAgreementProps {
  value: boolean
  onValueChange: (isAgreed: boolean) => void
}

function PrivacyPolicyAgreement({ value, onValueChange }: PrivacyPolicyAgreementProps) {
  const { t } = useTranslation()
  const openPolicy = () => void Linking.openURL(buildConfig.PRIVACY_POLICY_URL)

  // The link is a button apart from the switch, so opening the policy doesn't change the answer.
  // As the text isn't part of the switch either, its accessibility label puts the same two phrases
  // together again.
  return (
    <HStack alignItems="center" justifyContent="space-between">
      <HStack width="80%" flexWrap="wrap" alignItems="center" columnGap={SPACES[4]}>
        <Text variant="footnote" color={COLORS.secondary[500]}>
          {t('I agree with the')}
        </Text>
        <Button variant={ButtonVariant.LINK} size={ButtonSize.SMALL} onPress={openPolicy} style={styles.link}>
          {t('Privacy Policy')}
        </Button>
      </HStack>
      <Switch
        value={value}
        onValueChange={onValueChange}
        nativeInputProps={{ accessibilityLabel: `${t('I agree with the')} ${t('Privacy Policy')}` }}
      />
    </HStack>
  )
}

// On a line of its own it begins where the line above does.
const styles = createStyles({ link: { paddingHorizontal: 0 } })
