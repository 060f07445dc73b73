/*
 * Lists what a member needs to join a stream: the meeting link and, if there is one, its password.
 * Both go through the same local row, which opens a value that holds an address, copies any other,
 * and has a separate copy button. The texts passed in differ, so the member is told which of the
 * two was copied.
 */
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { toOpenableAddress } from '@/components/html/toOpenableAddress'
import { Pressable } from '@ui/buttons/Pressable'
import { TitledSection } from '@ui/cards/TitledSection'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import { useClipboard } from '@ui/toast/useClipboard'

interface OnlineInfoSectionProps {
  zoomLink: string
  /**
   * Null, undefined or an empty string leaves the password row out.
   */
  password?: string | null
}

/** How to join an online meeting. */
export function OnlineInfoSection({ zoomLink, password }: OnlineInfoSectionProps) {
  const { t } = useTranslation()

  return (
    <TitledSection title={t('Stream info')}>
      <LinkAndCopyText label={t('Zoom link')} value={zoomLink} copySuccessText={t('Zoom link copied')} />
      {!!password && (
        <LinkAndCopyText
          label={t('Password')}
          value={password}
          copySuccessText={t('Stream password copied')}
        />
      )}
    </TitledSection>
  )
}

interface LinkAndCopyTextProps {
  value: string
  label: string
  copySuccessText: string
}

/**
 * The row takes no handlers from outside: what a press does follows from the value alone.
 */
function LinkAndCopyText({ value, label, copySuccessText }: LinkAndCopyTextProps) {
  const { t } = useTranslation()
  const copyValue = useClipboard({ value, copySuccessText })
  // Computed once per render, so that the role announced to assistive technology and the action of
  // the press agree: a link opens, a button copies.
  const address = toOpenableAddress(value)

  const openOrCopy = () => {
    // Opening can fail although an address was found, for example when no app handles it. The
    // rejection is caught here and the value is copied instead.
    if (address) Linking.openURL(address).catch(() => copyValue())
    else void copyValue()
  }

  // The text is cut to one line, but copying takes the whole value.
  return (
    <VStack gap={SPACES[4]}>
      <Text variant="footnoteBold">{label}</Text>
      <HStack style={styles.row}>
        <Pressable
          namedByContent
          role={address ? 'link' : 'button'}
          onPress={openOrCopy}
          style={styles.value}
        >
          <Text numberOfLines={1}>{value}</Text>
        </Pressable>
        <Pressable aria-label={t('Copy')} onPress={() => void copyValue()}>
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
