/*
 * Lays out the settings screen as a column of titled blocks. The notification and language rows
 * only navigate to screens of their own, while the privacy block is switched in place. A block for
 * managing hosts is added where the app is neither branded nor corporate. The rows that lead
 * elsewhere share LeadingRow, which gives them a chevron and, if there is one, the current value.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { IS_BRANDED_APP, IS_CORPORATE_APP } from '@/config/whitelabel'
import { useOpenHostSearch } from '@/host/selector/useOpenHostSearch'
import { Screens } from '@/navigation/screens'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { formatLanguageCode } from './formatLanguageCode'
import { PrivacySettingsSection } from './PrivacySettingsSection'
import { SettingsBlock } from './SettingsBlock'

/**
 * Added to the safe area's inset rather than replacing it: with an inset of 34 the padding below
 * is 58.
 */
const SPACE_BELOW = 24

export function Settings() {
  const { t, i18n } = useTranslation()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()

  // The privacy section loads its own data, so the other blocks are there without waiting for it.
  // The language row shows the name of i18n.language, translated into that same language.
  return (
    <ScrolledScreenContent style={styles.page}>
      <VStack gap={SPACES[24]} padding={SPACES[24]} paddingBottom={bottom + SPACE_BELOW}>
        <SettingsBlock
          title={t('Notifications')}
          note={t('Receive messages to your mobile or tablet device.')}
        >
          <LeadingRow
            text={t('push-notifications.title')}
            onPress={() => navigation.navigate(Screens.ACCOUNT_PUSH_NOTIFICATIONS)}
          />
        </SettingsBlock>
        <SettingsBlock
          title={t('Language')}
          note={t(
            "You have the option to switch the app to any of the supported languages. This setting will take precedence over your device's language setting for this particular app.",
          )}
        >
          <LeadingRow
            text={t('Select Language')}
            value={formatLanguageCode(i18n.language, t)}
            onPress={() => navigation.navigate(Screens.LANGUAGE_SELECTION)}
          />
        </SettingsBlock>
        <PrivacySettingsSection />
        {!IS_BRANDED_APP && !IS_CORPORATE_APP && <ManageHostsSection />}
      </VStack>
    </ScrolledScreenContent>
  )
}

/**
 * A component of its own, so that the host search hook runs only in apps that show this block.
 */
function ManageHostsSection() {
  const { t } = useTranslation()
  const openHostSearch = useOpenHostSearch()

  return (
    <SettingsBlock title={t('account.appSettings.manageHosts.title')}>
      <LeadingRow text={t('account.appSettings.manageHosts.addHost')} onPress={openHostSearch} />
    </SettingsBlock>
  )
}

/**
 * Stands alone in its block, hence both top and bottom. The value is optional also because
 * formatLanguageCode returns undefined for a code it doesn't know; the row then shows just its
 * text and chevron.
 */
function LeadingRow({ text, value, onPress }: { text: string; value?: string; onPress: () => void }) {
  return (
    <TableViewItem
      isTop
      isBottom
      text={text}
      rightElement={
        <HStack alignItems="center" gap={SPACES[4]}>
          {!!value && (
            <Text variant="footnote" color={COLORS.gray[600]} textAlign="right">
              {value}
            </Text>
          )}
          <Icon name={PlavernIcon.ChevronRightOutline_20} />
        </HStack>
      }
      onPress={onPress}
    />
  )
}

const styles = createStyles({ page: { backgroundColor: COLORS.gray[100] } })
