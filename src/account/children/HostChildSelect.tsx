/*
 * Shows the member's children as a multiple choice for the current host. The screen starts from
 * the stored choice, keeps changes as a local draft, and writes them back only on Continue;
 * closing leaves the stored choice as it was. The host's id comes from context, so the screen has
 * to be rendered within a host.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { getPersonItems } from '@/components/people/getPersonItems'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { useMemberChildren } from '@/host/memberHosts/useMemberChildren'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { AddIcon } from '@ui/icons/semanticIcons'
import { VStack } from '@ui/primitives/Stack'
import { Select } from '@ui/selects/Select'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** Lets the member say for which children the host is shown. */
export function HostChildSelect() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  // Supplies the children to list. The query hook further down is used for its loading state,
  // error and retry only.
  const { memberChildren } = useMemberHosts()
  const { getHostSelectedMemberChildren, setHostSelectedMemberChildren } = useHostChoices()
  const { isLoading, isLoadingError, refetch } = useMemberChildren()
  // Stays undefined until the member changes something or presses Clear.
  const [newChoice, setChosenIds] = useState<number[]>()
  // Without a draft this follows the stored choice, also when that changes while the screen is
  // open. After the first change the draft wins, even as []: with [3, 5] stored, Clear leaves
  // nothing ticked.
  const chosenIds = newChoice ?? getHostSelectedMemberChildren(hostId)

  // Saves the ids as shown, whether or not the member changed them.
  const handleContinue = () => {
    navigation.goBack()
    setHostSelectedMemberChildren(hostId, chosenIds)
  }

  // An empty choice hides Clear by leaving its label undefined, but Continue still accepts it.
  // When loading fails, only the list gives way to the retry.
  return (
    <ModalScreenLayout
      title={t('Select child account')}
      navigation={navigation}
      noBackButton
      onClose={navigation.goBack}
      primaryButtonLabel={t('Continue')}
      primaryButtonOnPressAction={handleContinue}
      secondaryButtonLabel={chosenIds.length > 0 ? t('Clear') : undefined}
      secondaryButtonOnPressAction={() => setChosenIds([])}
    >
      <VStack gap={SPACES[16]}>
        {isLoadingError ? (
          <LoadFailed onRetry={() => void refetch()} />
        ) : (
          <Select
            multiselect
            value={chosenIds}
            onChange={setChosenIds}
            isLoading={isLoading}
            items={getPersonItems({ persons: memberChildren })}
            noItemsText={t('No accounts available.')}
            itemHeight={SPACES[44]}
            itemBackgroundColor={COLORS.white}
            showSelectionCheck={false}
          />
        )}
        <Button
          variant={ButtonVariant.SUBTLE}
          leadingIcon={AddIcon}
          onPress={() => void showSheet(Sheets.ADD_CHILD_ACCOUNT)}
        >
          {t('Add a child')}
        </Button>
      </VStack>
    </ModalScreenLayout>
  )
}
