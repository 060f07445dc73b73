/*
 * Offers a screen's title and address through the platform's share function and falls back to
 * copying the address when sharing isn't offered. The button sits in the header, whose icon color
 * comes from useDetailHeader.
 */
import { useTranslation } from 'react-i18next'

import { HeaderButton } from '@/components/screens/HeaderButton'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { share } from '@/platform/share/share'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { useClipboard } from '@ui/toast/useClipboard'

/** What is shared of a screen: the thing's name and its address on the web. */
export type ShareInfo = { content: { title: string; url: string } }

/**
 * The color is compared with COLORS.white to decide on the shadow, so a white written in another
 * way would get none.
 */
type ShareButtonProps = ShareInfo['content'] & { color: string }

export function ShareButton({ title, url, color }: ShareButtonProps) {
  const { t } = useTranslation()
  const copyLink = useClipboard({ value: url, copySuccessText: t('Link copied') })

  // Failures of sharing and of the fallback copy both end in the catch: they are reported and not
  // shown to the member. As nothing is rethrown, the press handler can drop the promise.
  const handlePress = async () => {
    try {
      const isOffered = await share.open({ title, url })
      // Only the address is copied, without the title.
      if (!isOffered) await copyLink()
    } catch (error) {
      errorReporting.captureException(error)
    }
  }

  return (
    <HeaderButton aria-label={t('Share')} onPress={() => void handlePress()}>
      <Icon
        name={PlavernIcon.ShareOutline_20}
        color={color}
        style={color === COLORS.white && styles.onPicture}
      />
    </HeaderButton>
  )
}

const styles = createStyles({
  // A white icon on a bright picture.
  onPicture: { textShadowColor: 'rgba(0, 0, 0, 0.6)', textShadowRadius: 6 },
})
