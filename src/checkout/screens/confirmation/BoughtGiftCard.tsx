/*
 * Shows the buyer of a gift card what happens next, using the parameters of the confirmation
 * screen. If no email goes to the recipient, the buyer gets the code to copy or share; otherwise a
 * line says when the card arrives. The two cases exclude each other, so the code isn't displayed
 * when the card is emailed. For a purchase without gift card parameters nothing is drawn.
 */
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { useHost } from '@/host/context/useHost'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { share } from '@/platform/share/share'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Separator } from '@ui/cards/Separator'
import { useClipboard } from '@ui/toast/useClipboard'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** The code to pass on, or when it reaches whom it is for. */
export function BoughtGiftCard() {
  // The parameters may be absent as a whole, and the empty object lets the destructuring pass.
  const { giftCardCode, shouldSendEmailToRecipient, recipientFirstName, scheduleAt } =
    useScreenParams(Screens.HOST_CHECKOUT_CONFIRMATION) ?? {}
  const { host } = useHost()

  // A missing flag counts as "no email". The code also waits for the host, since the shared
  // message names it.
  if (!shouldSendEmailToRecipient) {
    return giftCardCode && host && <GiftCardCode code={giftCardCode} hostName={host.name} />
  }
  return (
    recipientFirstName && <GiftCardDelivery recipientFirstName={recipientFirstName} scheduleAt={scheduleAt} />
  )
}

/**
 * Copying hands over the bare code, while sharing wraps it in a message with the host's name.
 */
function GiftCardCode({ code, hostName }: { code: string; hostName: string }) {
  const { t } = useTranslation()
  const copyCode = useClipboard({ value: code, copySuccessText: t('Gift Card code copied to clipboard!') })

  // The dash in {{-hostName}} tells i18next not to escape the name, so an ampersand in it reaches
  // the message as typed.
  const shareCode = () =>
    void share.open({
      title: t('Gift Card'),
      dialogTitle: t('Gift Card'),
      message: t("Hey! I'm sending you a gift card to {{-hostName}}. Use the code {{code}} to redeem it.", {
        hostName,
        code,
      }),
    })

  return (
    <VStack gap={SPACES[12]}>
      <Text variant="subhead">{t('Gift Card Code')}</Text>
      <Box backgroundColor={COLORS.white} borderRadius={RADIUS_PX.xl} padding={SPACES[16]}>
        <Text variant="headline" textAlign="center" numberOfLines={1} adjustsFontSizeToFit selectable>
          {code}
        </Text>
      </Box>
      <Text variant="footnote" color={COLORS.secondary[500]}>
        {t(
          'You can apply this code when making purchases online and in-person, or you can gift this code to a friend for them to use.',
        )}
      </Text>
      <HStack gap={SPACES[8]}>
        <Button
          flex={1}
          variant={ButtonVariant.SUBTLE}
          leadingIcon={PlavernIcon.CopyOutline_20}
          onPress={() => void copyCode()}
        >
          {t('Copy')}
        </Button>
        <Button
          flex={1}
          variant={ButtonVariant.SUBTLE}
          leadingIcon={PlavernIcon.ShareOutline_20}
          onPress={shareCode}
        >
          {t('Share')}
        </Button>
      </HStack>
    </VStack>
  )
}

/**
 * A scheduled time gives "will be delivered on" with the formatted date; without one the card is
 * described as delivered already.
 */
function GiftCardDelivery({
  recipientFirstName,
  scheduleAt,
}: {
  recipientFirstName: string
  /**
   * Parsed by dayjs, which formats it in local time.
   */
  scheduleAt?: string
}) {
  const { t } = useTranslation()
  return (
    <>
      <Separator color={COLORS.gray[300]} />
      <Text variant="bodyBold" textAlign="center">
        {scheduleAt
          ? t('Your gift card for {{recipientFirstName}} will be delivered on {{scheduleAt}}', {
              recipientFirstName,
              scheduleAt: dayjs(scheduleAt).format(DATE_TIME_FORMAT),
            })
          : t('Your gift card for {{recipientFirstName}} has been delivered', { recipientFirstName })}
      </Text>
    </>
  )
}
