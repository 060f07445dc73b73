/*
 * Holds the flow in which a member picks the children a host is shown for: a small stack with the
 * chooser first, then the screens for creating a child and for associating one. HostChildSelect
 * works on a draft of the choice and writes it to the host choices only on Continue. Closing the
 * screen drops the draft. The chooser needs the host context around it, since it takes the host's
 * id from there.
 */
import { useNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import { NewChildAssociation } from '@/bookings/childAccounts/NewChildAssociation'
import { NewChildCreation } from '@/bookings/childAccounts/NewChildCreation'
import { ModalScreenLayout } from '@/components/modals/ModalScreenLayout'
import { getPersonItems } from '@/components/people/PersonItem'
import { screenLayout } from '@/components/screens/screenLayout'
import { SheetHost } from '@/components/sheets/SheetHost'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { useMemberChildren } from '@/host/memberHosts/useMemberChildren'
import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { SheetProviderContexts, Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { AddIcon } from '@ui/icons/semanticIcons'
import { VStack } from '@ui/primitives/Stack'
import { Select } from '@ui/selects/Select'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * Kept outside the component so that the stack, and the state of its screens, survives a new
 * render.
 */
const Stack = createNativeStackNavigator<RootParamList>()

/** For which children a host is shown, and how to add one. */
export function ChildAccountNavigator() {
  // The defaults are spread first below, so the hidden header and the card presentation win over
  // them. The chooser draws its own title and buttons through ModalScreenLayout.
  const defaultOptions = useDefaultNavigatorScreenOptions()

  return (
    // Sheets must open above the chooser, which is a modal screen itself.
    <SheetHost context={SheetProviderContexts.GLOBAL}>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{ ...defaultOptions, headerShown: false, presentation: 'card' }}
      >
        <Stack.Screen name={Screens.HOST_CHILD_SELECT_ROOT} component={HostChildSelect} />
        <Stack.Screen name={Screens.HOST_NEW_CHILD_CREATION} component={NewChildCreation} />
        <Stack.Screen name={Screens.HOST_NEW_CHILD_ASSOCIATION} component={NewChildAssociation} />
      </Stack.Navigator>
    </SheetHost>
  )
}

/** Lets the member say for which children the host is shown. */
function HostChildSelect() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  // The children to list come from this context, while useMemberChildren below supplies only the
  // loading state, the error and the retry.
  const { memberChildren } = useMemberHosts()
  const { getHostSelectedMemberChildren, setHostSelectedMemberChildren } = useHostChoices()
  const { isLoading, isLoadingError, refetch } = useMemberChildren()
  // Undefined means that the member has not touched the choice yet, which is different from an
  // empty array, a choice of no children.
  const [newChoice, setChosenIds] = useState<number[]>()
  // With [4, 7] stored and no draft, both are ticked. Clear sets the draft to [], which ?? keeps,
  // so the stored pair does not come back.
  const chosenIds = newChoice ?? getHostSelectedMemberChildren(hostId)

  // The one place where the draft reaches the stored choice. An untouched screen writes back the
  // ids it showed.
  const handleContinue = () => {
    navigation.goBack()
    setHostSelectedMemberChildren(hostId, chosenIds)
  }

  // Turns the ids shown now into the draft. With [4] stored and no draft yet, a later stored value
  // of [4, 9] would otherwise tick 9 here too; once pinned, the list stays at [4].
  const handleAdd = () => {
    // The host shows a new child at once; here the member's choice stays as it is.
    setChosenIds(chosenIds)
    // The sheet opens over this screen, and its promise is not awaited.
    void showSheet(Sheets.ADD_CHILD_ACCOUNT)
  }

  // Clear has a label only while something is chosen. A failed load replaces just the list with a
  // retry, so adding a child and Continue stay available.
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
        <Button variant={ButtonVariant.SUBTLE} leadingIcon={AddIcon} onPress={handleAdd}>
          {t('Add a child')}
        </Button>
      </VStack>
    </ModalScreenLayout>
  )
}
