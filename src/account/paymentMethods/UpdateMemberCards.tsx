import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { LostAnswer } from '@/api/clients/keyedCall'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { buildConfig } from '@/config/buildConfig'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { payments } from '@/platform/payments/payments'
import type { EnteredCard } from '@/platform/payments/types'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

import { CardInputField } from '@/host/cardSetup/CardInputField'
import { useCardSetupOperations } from '@/host/cardSetup/useCardSetupOperations'

/** A tap on "Close" or "Save card" takes the focus from the field before it does its own work. */
const TAP_MS = 300

/** Saves a new card for every host of the member, and for those that the screen was opened with. */
export function UpdateMemberCards() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const memberHosts = useMemberHosts()
  const params = useScreenParams(Screens.UPDATE_MEMBER_CARDS)
  const hostIds = [...new Set([...memberHosts.hostIds, ...(params?.hostIds ?? [])])]
  const { showToast, showError } = useToast()
  const { addMemberCardToHosts, isPerformingSetupOperation: isSaving } = useCardSetupOperations()
  const [card, setCard] = useState<EnteredCard>()
  const [isFieldLeft, setIsFieldLeft] = useState(false)

  useEffect(() => {
    const { STRIPE_PUBLISH_KEY: publishableKey, APP_SCHEME: urlScheme } = buildConfig
    void payments.initialise({ publishableKey, urlScheme })
  }, [])

  const save = async () => {
    setIsFieldLeft(false)
    // A card that no host keeps is not saved.
    if (isSaving || hostIds.length === 0) return
    if (!card?.isValid) return showError(t('Please enter valid card information'))
    try {
      await addMemberCardToHosts({ hostIds })
      showToast({ text: t('Card saved successfully') })
      // Who has closed it in the meantime is somewhere else by now.
      if (navigation.isFocused()) navigation.goBack()
    } catch (failure) {
      // The member has been told already that nobody knows.
      if (!(failure instanceof LostAnswer)) showError(t('Error while saving the card'))
    }
  }

  const saveLeftField = useEffectEvent(() => {
    if (navigation.isFocused()) void save()
  })
  useEffect(() => {
    if (!isFieldLeft) return
    const timer = setTimeout(() => saveLeftField(), TAP_MS)
    return () => clearTimeout(timer)
  }, [isFieldLeft])

  return (
    <ModalScreenLayout
      title={t('Add new card')}
      navigation={navigation}
      noBackButton
      onClose={() => navigation.goBack()}
      backgroundColor={COLORS.white}
      headerBackgroundColor={COLORS.white}
      primaryButtonLabel={t('Save card')}
      primaryButtonOnPressAction={() => void save()}
      primaryButtonDisabled={!card || isSaving || hostIds.length === 0}
      primaryButtonLoading={isSaving}
    >
      <Box paddingTop={SPACES[24]}>
        <CardInputField
          disabled={isSaving}
          onCardChange={setCard}
          // The cursor is there from the start: who leaves without a digit has done nothing wrong.
          onBlur={() => setIsFieldLeft(card !== undefined && !isSaving)}
        />
      </Box>
    </ModalScreenLayout>
  )
}
