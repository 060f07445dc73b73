/*
 * Lets the member put a reason into words and then leads on from the survey. The reason code comes
 * with the route, from either the category or the reason screen; the text is kept in local state
 * until the button joins the two into a fullReason.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useWindowDimensions } from 'react-native'

import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { TextArea } from '@ui/inputs/TextArea'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'

import { ActionTitle } from '../ActionTitle'
import { useCancellationReasonConfirmation } from './useCancellationReasonConfirmation'

export function MembershipCancelOtherReason() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { height } = useWindowDimensions()
  // The rest holds both ids, which are passed on unchanged with the answer.
  const { reason, ...ids } = useScreenParams(Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_OTHER)
  const { onConfirm, isLoadingConfirmation } = useCancellationReasonConfirmation(ids)
  // Undefined until something is typed. The button does not wait for text, so an answer without
  // any is passed on as undefined.
  const [customText, setCustomText] = useState<string>()

  // The button stays disabled until it is known whether a transfer can be offered, since onConfirm
  // picks the next screen by that. The text area grows with the window: at a height of 800 it
  // ranges from 160 to 320.
  return (
    <ModalScreenLayout
      navigation={navigation}
      primaryButtonLabel={t('host.boughtMembership.cancellation.otherReason.submitButton.label')}
      primaryButtonDisabled={isLoadingConfirmation}
      primaryButtonOnPressAction={() => onConfirm({ ...ids, fullReason: { reason, customText } })}
    >
      <ActionTitle>{t('host.boughtMembership.cancellation.otherReason.title')}</ActionTitle>
      <TextArea
        value={customText}
        onChangeText={setCustomText}
        placeholder={t('host.boughtMembership.cancellation.otherReason.placeholder')}
        nativeInputProps={{ autoFocus: true }}
        nativeAreaProps={{
          minHeight: height / 5,
          maxHeight: (height * 2) / 5,
          borderRadius: RADIUS_PX.xl,
          backgroundColor: COLORS.white,
        }}
      />
    </ModalScreenLayout>
  )
}
