import { HeaderHeightContext } from '@react-navigation/elements'
import { type ReactNode, use, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, ScrollView, View } from 'react-native'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { phoneSystem } from '@/platform/device/device'
import { Image } from '@ui/images/Image'
import { useLoadablePicture } from '@ui/images/useLoadablePicture'
import { FixedFooter } from '@ui/layout/FixedFooter'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { StatusBar } from '@ui/layout/StatusBar'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { BaseDetailSkeleton } from './BaseDetailSkeleton'
import type { ShareInfo } from './ShareButton'
import { useDetailHeader } from './useDetailHeader'

interface BaseDetailViewProps {
  isLoading?: boolean
  /** Stays at the bottom of the screen, under the scrolling content. */
  cta?: ReactNode
  heroImageUrl?: string | null
  /** Width over height. */
  heroImageAspectRatio?: number
  /** Takes the place of the picture of `heroImageUrl`. */
  heroImageComponent?: ReactNode
  shareInfo?: ShareInfo
  /** The screen will have a hero: it's rendered for one before its record has loaded. */
  showHeroImageSkeleton?: boolean
  showPropertiesSkeleton?: boolean
  children?: ReactNode
}

/** The frame of a detail screen, for a route whose header is transparent. */
export function BaseDetailView({
  isLoading = false,
  cta,
  heroImageUrl,
  heroImageAspectRatio = 2,
  heroImageComponent,
  shareInfo,
  showHeroImageSkeleton = false,
  showPropertiesSkeleton = false,
  children,
}: BaseDetailViewProps) {
  const { t } = useTranslation()
  const { top } = useSafeAreaInsets()
  const heroImage = useLoadablePicture(heroImageUrl)
  const hasHero = Boolean(heroImageComponent || heroImage.source || showHeroImageSkeleton)

  const { isTextUnderHeader, handleHeroLayout, handleScroll } = useIsTextUnderHeader(hasHero)
  const headerGround = isTextUnderHeader ? 'text' : hasHero ? 'hero' : 'page'

  useDetailHeader({ ground: headerGround, shareInfo })

  return (
    <ScreenContent
      backgroundColor={COLORS.white}
      // With a call to action that block keeps clear of the system's bar.
      safeAreaBottom={phoneSystem === 'android' && !cta}
      isLoading={isLoading}
      loadingSkeleton={
        <BaseDetailSkeleton
          showHeroImage={hasHero}
          heroImageAspectRatio={heroImageAspectRatio}
          showProperties={showPropertiesSkeleton}
        />
      }
    >
      <StatusBar style={headerGround === 'hero' ? 'light' : 'dark'} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        onScroll={handleScroll}
        scrollEventThrottle={32}
        style={styles.scroller}
      >
        <VStack gap={SPACES[16]} paddingTop={hasHero ? 0 : top} paddingBottom={SPACES[30]}>
          {!!(heroImageComponent || heroImage.source) && (
            <View onLayout={handleHeroLayout}>
              {heroImageComponent || (
                <Image {...heroImage} aspectRatio={heroImageAspectRatio} alt={t('Title Image')} />
              )}
            </View>
          )}
          <View style={[styles.content, !hasHero && styles.underHeader]}>{children}</View>
        </VStack>
      </ScrollView>
      {!!cta && <FixedFooter>{cta}</FixedFooter>}
    </ScreenContent>
  )
}

/** Tells when a page has been scrolled so far that its text lies under the transparent header. */
const useIsTextUnderHeader = (hasHero: boolean) => {
  const headerHeight = use(HeaderHeightContext) ?? 0
  const heroHeight = useRef(0)
  const [isTextUnderHeader, setIsTextUnderHeader] = useState(false)

  return {
    isTextUnderHeader,
    /** Of the picture above the text. */
    handleHeroLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      heroHeight.current = nativeEvent.layout.height
    },
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsTextUnderHeader(
        nativeEvent.contentOffset.y > (hasHero ? Math.max(0, heroHeight.current - headerHeight) : 0),
      ),
  }
}

const styles = createStyles({
  scroller: { flex: 1 },
  content: { paddingHorizontal: SPACES[24], paddingTop: SPACES[16], gap: SPACES[16] },
  // A browser's header is higher.
  underHeader: { paddingTop: Platform.select({ web: SPACES[66], default: SPACES[50] }) },
})
