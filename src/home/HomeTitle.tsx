/*
 * Draws the heading of the home page. The configuration decides the wording: the generic app
 * speaks of the member's hosts, any other one simply of booking.
 */
import { useTranslation } from 'react-i18next'

import { IS_GENERIC_APP } from '@/config/whitelabel'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

export function HomeTitle() {
  const { t } = useTranslation()

  return (
    <Text variant="headline" role="heading" style={styles.title}>
      {IS_GENERIC_APP ? t('Your hosts') : t('Book')}
    </Text>
  )
}

const styles = createStyles({
  title: { paddingHorizontal: SPACES[24], paddingTop: SPACES[16], paddingBottom: SPACES[12] },
})
