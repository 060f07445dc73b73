/*
 * Shows a value on one line with a copy button beside it. Pressing the value opens it when
 * toOpenableAddress finds an address in it, and copies it otherwise. Callers can replace either
 * press on its own.
 */
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { toOpenableAddress } from '@/components/html/toOpenableAddress'
import { Pressable } from '@ui/buttons/Pressable'
import { useClipboard } from '@ui/clipboard/useClipboard'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface LinkAndCopyTextProps {
  value: string
  label?: string
  copySuccessText: string
  /** In place of opening the value, or of copying one that is no link. */
  onLinkPress?: () => void
  /**
   * Replaces only the copy button's action. A press on the value that ends in copying still uses
   * the built-in copy with copySuccessText.
   */
  onCopyPress?: () => void
}

export function LinkAndCopyText({
  value,
  label,
  copySuccessText,
  onLinkPress,
  onCopyPress,
}: LinkAndCopyTextProps) {
  const { t } = useTranslation()
  const copyValue = useClipboard({ value, copySuccessText })
  const copy = onCopyPress ?? (() => void copyValue())
  // Decides both the press and the announced role, link or button. The role follows the value even
  // when onLinkPress takes over the press.
  const address = toOpenableAddress(value)

  const openOrCopy = () => {
    // If the system can't open the address, the value is copied, so the press still gives the
    // member something to use.
    if (address) Linking.openURL(address).catch(() => copyValue())
    else void copyValue()
  }

  return (
    <VStack gap={SPACES[4]}>
      {!!label && <Text variant="footnoteBold">{label}</Text>}
      <HStack style={styles.row}>
        <Pressable
          namedByContent
          role={address ? 'link' : 'button'}
          onPress={onLinkPress ?? openOrCopy}
          style={styles.value}
        >
          <Text numberOfLines={1}>{value}</Text>
        </Pressable>
        <Pressable aria-label={t('Copy')} onPress={copy}>
          <Icon name={PlavernIcon.CopyOutline_20} />
        </Pressable>
      </HStack>
    </VStack>
  )
}

const styles = createStyles({
  row: {
    height: SPACES[44],
    alignItems: 'center',
    gap: SPACES[16],
    paddingHorizontal: SPACES[16],
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.gray[100],
  },
  value: { flex: 1 },
})
