/*
 * Shows a sheet with two views: the member's referral link with its actions, and the list of
 * referred friends. One flag in the sheet switches between them, and the header's title and back
 * button follow it. The link view reads the link for the current host and offers copying and
 * sharing, with copying as the fallback when sharing isn't offered. Switching to the list unmounts
 * the link view, and going back mounts it anew.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions, View } from 'react-native'

import { useReferralLink } from '@/account/accountReads'
import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import { LoadFailed } from '@/components/states/LoadFailed'
import { isMarvishHost } from '@/customizations/hostSwitches'
import { useHost } from '@/host/context/useHost'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { share } from '@/platform/share/share'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import { useClipboard } from '@ui/toast/useClipboard'

import { ReferredFriendsList } from './ReferredFriendsList'
import { getReferralTexts } from './referralTexts'

/**
 * Passed to the list as its page size, so it bounds one page and not the number of friends that
 * can be shown.
 */
const LIST_PAGE_SIZE = 30

/** The member's own link to the host, what it brings, and whom it has brought. */
export function ReferAndEarnSheet({ sheetId }: SheetViewProps) {
  const { t } = useTranslation()
  // Follows the window, so the list's height adapts when the device is rotated or the window
  // resized.
  const { height } = useWindowDimensions()
  const { hostId } = useHost()
  const [isListShown, setIsListShown] = useState(false)

  // The list gets a fixed height inside the sheet: in a window 800 high, a share of 0.7 gives
  // about 560. The back button exists just in the list view, where it returns to the link; closing
  // works from both.
  return (
    <ActionSheet id={sheetId} useBottomSafeAreaPadding>
      <ScreenHeader
        title={!isListShown && isMarvishHost([hostId]) ? t('Refer a Friend') : t('Refer & Earn')}
        backgroundColor={COLORS.white}
        onBack={isListShown ? () => setIsListShown(false) : undefined}
        onClose={() => void closeSheet(sheetId)}
      />
      {isListShown ? (
        <View style={{ height: height * LIST_SHARE }}>
          <ReferredFriendsList pageSize={LIST_PAGE_SIZE} shownFromSheet />
        </View>
      ) : (
        <ReferAndEarnLink onShowList={() => setIsListShown(true)} />
      )}
    </ActionSheet>
  )
}

/** Of the screen's height. */
const LIST_SHARE = 0.7

/**
 * Knows nothing of the flag above; it asks for the list through its callback.
 */
function ReferAndEarnLink({ onShowList }: { onShowList: () => void }) {
  const { t } = useTranslation()
  const { host, hostId } = useHost()
  const link = useReferralLink(hostId)
  // An empty string stands for a link that is still loading or has failed. It keeps both buttons
  // disabled, so no message goes out without a link.
  const referralLink = link.data?.referralLink ?? ''
  const copyLink = useClipboard({
    value: referralLink,
    copySuccessText: t('Referral link copied to clipboard!'),
  })
  // Until the host is known both texts are undefined: the explanation is left out, and the share
  // message uses its general invitation.
  const { friendReward, explanation } = host ? getReferralTexts(host, t) : {}

  const shareLink = async () => {
    const title = t('Referral Link')
    // The answer tells whether sharing was offered, which is why it is awaited before the fallback
    // is considered.
    const isOffered = await share.open({
      title,
      dialogTitle: title,
      message: t('referral-message', {
        resultReward: friendReward || t('referral-invitation'),
        hostName: host?.name,
        referralLink,
      }),
    })
    // Where sharing isn't offered, the bare link is copied instead, without the message around it,
    // and the member sees the same toast as after "Copy".
    if (!isOffered) await copyLink()
  }

  // The error view replaces the link just when the first load has failed. If a later refetch
  // fails, the link already loaded stays on screen and can still be copied.
  return (
    <VStack padding={SPACES[24]} gap={SPACES[16]}>
      <VStack gap={SPACES[8]}>
        <Text variant="footnoteBold">{t('Referral Link')}</Text>
        {link.isLoadingError ? (
          <LoadFailed onRetry={() => void link.refetch()} />
        ) : (
          <Box padding={SPACES[16]} borderRadius={RADIUS_PX.xl} backgroundColor={COLORS.gray[100]}>
            <Text numberOfLines={1}>{referralLink}</Text>
          </Box>
        )}
      </VStack>
      {!!explanation && <Text variant="footnote">{explanation}</Text>}
      <HStack gap={SPACES[8]}>
        <Box flex={1}>
          <Button
            variant={ButtonVariant.SUBTLE}
            leadingIcon={PlavernIcon.CopyOutline_20}
            disabled={!referralLink}
            onPress={() => void copyLink()}
          >
            {t('Copy')}
          </Button>
        </Box>
        <Box flex={1}>
          <Button
            leadingIcon={PlavernIcon.ShareOutline_20}
            disabled={!referralLink}
            onPress={() => void shareLink()}
          >
            {t('Share')}
          </Button>
        </Box>
      </HStack>
      <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={onShowList}>
        {t("Show friends you've referred")}
      </Button>
    </VStack>
  )
}
