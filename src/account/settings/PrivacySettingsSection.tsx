/*
 * Shows one switch for whether the member appears on workout leaderboards. The value is read
 * through usePrivacySettings and written through useSettingsChange, which puts the new state in
 * the cache before the server answers, so the switch moves at once.
 */
import { useTranslation } from 'react-i18next'

import { usePrivacySettings } from '@/account/accountReads'
import { updatePrivacySettings } from '@/api/operations/settings'
import { QUERY_PRIVACY_SETTINGS } from '@/api/queries/queryKeys'
import { Loaded } from '@/components/states/Loaded'
import { TableViewSkeleton } from '@ui/tables/TableViewSkeleton'

import { SettingsBlock } from './SettingsBlock'
import { SwitchRow } from './SwitchRow'
import { useSettingsChange } from './useSettingsChange'

export function PrivacySettingsSection() {
  const { t } = useTranslation()
  const privacy = usePrivacySettings()
  const change = useSettingsChange(QUERY_PRIVACY_SETTINGS, updatePrivacySettings)

  const setVisible = (isVisible: boolean) => {
    // The setting says who is excluded while the switch says who is shown, so both reading and
    // writing invert it: switching on sends false. One object serves as the expected cache entry
    // and as the request.
    const settings = { excludeFromWorkoutsLeaderboards: !isVisible }
    void change(settings, settings)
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
