/*
 * Shows the contract of a bought membership in a modal, and either collects a signature or
 * displays the one on record. The route param shouldCollectSignature chooses between the two, and
 * the contract text and recorded signature arrive as route params too. Signing sends the typed
 * name and the drawing, has the cached memberships read anew and closes the modal on success.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT } from '@/api/core/dateFormats'
import { signContractAgreement } from '@/api/operations/contractAgreements'
import { QUERY_MEMBER_BOUGHT_MEMBERSHIP, QUERY_MEMBER_BOUGHT_MEMBERSHIPS } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import { HtmlText } from '@/components/html/HtmlText'
import { useHtml } from '@/components/html/useHtml'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { HandwrittenSignaturePad } from '@/host/signature/HandwrittenSignaturePad'
import { EMPTY_SIGNATURE, isSignatureValid } from '@/host/signature/signature'
import { SignatureInput } from '@/host/signature/SignatureInput'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Separator } from '@ui/cards/Separator'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { Font } from '@ui/theme/typography'
import { useToast } from '@ui/toast/toastContext'

/** The contract of a membership: as it was signed, or to sign. */
export function ContractAgreementDetail() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // A recorded signature may come along even when a new one is to be collected. It is then not
  // shown, as the two branches below exclude each other.
  const {
    boughtMembershipId,
    contractAgreementText,
    signature,
    realSignature,
    signedAt,
    shouldCollectSignature,
  } = useScreenParams(Screens.CONTRACT_AGREEMENT_SIGNATURE)
  const contract = useHtml(contractAgreementText)
  const { showToast } = useToast()
  const invalidateQueries = useInvalidateQueries()
  // Starts empty rather than from the recorded signature, so the member has to sign afresh.
  const [newSignature, setNewSignature] = useState(EMPTY_SIGNATURE)

  const { mutate: sign, isLoading: isSigning } = useSingleMutation(signContractAgreement, {
    // Runs after a failure as well, since a request may have taken effect although its answer was
    // lost. Both the single record and the lists are invalidated, because they sit under different
    // keys.
    onSettled: () =>
      void invalidateQueries(
        [QUERY_MEMBER_BOUGHT_MEMBERSHIP, boughtMembershipId],
        [QUERY_MEMBER_BOUGHT_MEMBERSHIPS],
      ),
    // The toast appears wherever the member is by then. Going back without the focus check would
    // close whichever screen is in front instead of this one.
    onSuccess: () => {
      showToast({ text: t('Contract signed successfully') })
      // The member may have left before the answer came.
      if (navigation.isFocused()) navigation.goBack()
    },
  })

  // A name of blanks trims to an empty string, which the || turns into undefined, so no blank name
  // is sent. "  Ann " goes out as "Ann". Validity isn't checked here: the disabled state of the
  // button does that.
  const handleSign = () =>
    sign({
      boughtMembershipId,
      signature: newSignature.name?.trim() || undefined,
      handwrittenSignature: newSignature.handwritten ?? undefined,
    })

  // The close button is hidden while the request runs, and the label of the main button is given
  // only when there is something to sign. On a signed contract the drawing takes precedence, and
  // the typed name is shown only without one.
  return (
    <ModalScreenLayout
      title={t('Contract')}
      navigation={navigation}
      noBackButton
      noCloseButton={isSigning}
      onClose={navigation.goBack}
      primaryButtonLabel={shouldCollectSignature ? t('Sign') : undefined}
      primaryButtonDisabled={!isSignatureValid(newSignature)}
      primaryButtonLoading={isSigning}
      primaryButtonOnPressAction={handleSign}
    >
      <VStack gap={SPACES[16]} paddingV={SPACES[16]}>
        <Block title={t('Contract')}>
          <HtmlText html={contract} />
        </Block>
        {shouldCollectSignature ? (
          <>
            <Separator color={COLORS.gray[400]} />
            <SignatureInput
              signature={newSignature}
              setSignature={setNewSignature}
              agreementLines={[t('I accept this contract agreement')]}
            />
          </>
        ) : (
          <>
            {!!signedAt && (
              <Block title={t('Signed on')}>
                <Text>{dayjs(signedAt).format(DATE_TIME_FORMAT)}</Text>
              </Block>
            )}
            {!!(realSignature || signature) && (
              <Block title={t('Signature')}>
                {realSignature ? (
                  <HandwrittenSignaturePad signature={realSignature} isReadOnly noBackground />
                ) : (
                  <Text variant="title2" style={styles.name}>
                    {signature}
                  </Text>
                )}
              </Block>
            )}
          </>
        )}
      </VStack>
    </ModalScreenLayout>
  )
}

/**
 * Sets a small bold title above its content, so that contract, date and signature look alike.
 */
function Block({ title, children }: { title: string; children: ReactNode }) {
  return (
    <VStack gap={SPACES[4]}>
      <Text variant="caption1" bold color={COLORS.blacks[100]}>
        {title}
      </Text>
      {children}
    </VStack>
  )
}

/**
 * A handwriting font, so that a typed name still reads as a signature.
 */
const styles = createStyles({ name: { fontFamily: Font.CaveatRegular } })
