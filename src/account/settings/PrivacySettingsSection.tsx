import { useQueryClient } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'

import { getPrivacySettings, type PrivacySettings, updatePrivacySettings } from '@/api/operations/settings'
import { QUERY_PRIVACY_SETTINGS } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { Loaded } from '@/components/states/Loaded'
import { TableViewSkeleton } from '@ui/tables/TableViewSkeleton'

import { SettingsBlock } from './SettingsBlock'
import { SwitchRow } from './SwitchRow'

export function PrivacySettingsSection() {
  const { t } = useTranslation()
  const queryClient = useQueryClient()
  const invalidateQueries = useInvalidateQueries()
  const privacy = usePlavernQuery([QUERY_PRIVACY_SETTINGS], getPrivacySettings())
  const { mutate } = usePlavernMutation(updatePrivacySettings, {
    // After a refusal too: the switch must not go on showing what the server didn't take.
    onSettled: () => void invalidateQueries([QUERY_PRIVACY_SETTINGS]),
  })

  const setVisible = (isVisible: boolean) => {
    const settings: PrivacySettings = { excludeFromWorkoutsLeaderboards: !isVisible }
    queryClient.setQueryData([QUERY_PRIVACY_SETTINGS], settings)
    mutate(settings)
  }

  return (
    <SettingsBlock title={t('account.app-settings.privacy.title')}>
      <Loaded query={privacy} skeleton={<TableViewSkeleton />}>
        {({ excludeFromWorkoutsLeaderboards }) => (
          <SwitchRow
            isTop
            isBottom
            text={t('account.app-settings.privacy.show-leaderboard')}
            descriptionText={t('account.app-settings.privacy.show-leaderboard.description')}
            value={!excludeFromWorkoutsLeaderboards}
            onValueChange={setVisible}
          />
        )}
      </Loaded>
    </SettingsBlock>
  )
}
