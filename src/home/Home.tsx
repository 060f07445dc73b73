import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { IS_BRANDED_APP, IS_CORPORATE_APP } from '@/config/whitelabel'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

export function Home() {
  const { t } = useTranslation()
  const { hosts } = useMemberHosts()

  return (
    <ScreenContent safeAreaTop>
      <View style={styles.screen}>
        <Text variant="title1" accessibilityRole="header">
          {IS_BRANDED_APP || IS_CORPORATE_APP ? t('Book') : t('Your hosts')}
        </Text>
        {hosts.map(({ id, name }, position) => (
          <Text key={`${id}-${name}-${position}`}>{name}</Text>
        ))}
      </View>
    </ScreenContent>
  )
}

const styles = createStyles({ screen: { flex: 1, padding: SPACES[24], gap: SPACES[12] } })
