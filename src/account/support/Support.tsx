/*
 * Draws the help page of the app as one scrolling column. The FAQ query goes whole into `Loaded`,
 * which hands its entries back to be drawn as foldable sections, each keeping its own open or
 * closed state. Two buttons leave the page: one opens the contact URL, the other the sheet that
 * confirms an account deletion, so nothing is deleted from here directly.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useFaq } from '@/account/accountReads'
import { Loaded } from '@/components/states/Loaded'
import { buildConfig } from '@/config/buildConfig'
import { config } from '@/config/whitelabel'
import { customerSettings } from '@/customizations/customerSettings'
import { isOmbrelClubHost } from '@/customizations/hostSwitches'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Pressable } from '@ui/buttons/Pressable'
import { Separator } from '@ui/cards/Separator'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { AppVersion } from './AppVersion'

/** Answers to common questions, the app's version, and the ways to reach the platform. */
export function Support() {
  const { t } = useTranslation()
  // The inset is added to `SPACE_BELOW`, not taken instead of it: with an inset of 34 the bottom
  // padding is 58, without one it's 24.
  const { bottom } = useSafeAreaInsets()
  const faq = useFaq()

  // Only the first host ID decides about the club's link; an empty or absent list leaves it out.
  // An entry without answer text draws no section. The question serves as the React key, so two
  // entries must not share the same wording.
  return (
    <ScrolledScreenContent style={styles.page}>
      <VStack gap={SPACES[16]} padding={SPACES[24]} paddingBottom={bottom + SPACE_BELOW}>
        <Text>
          {t(
            "We're committed to supporting you throughout your journey, and we're here to assist you every step of the way.",
          )}
        </Text>
        {!!config.HOST_IDS?.[0] && isOmbrelClubHost(config.HOST_IDS[0]) && <OmbrelClubFaqLink />}
        <Text variant="headline" role="heading">
          {t('FAQ')}
        </Text>
        <Separator />
        <Loaded query={faq} skeleton={<FaqSkeleton />}>
          {entries =>
            entries.map(
              ({ question, answer }) =>
                answer?.answer && <SupportSection key={question} title={question} content={answer.answer} />,
            )
          }
        </Loaded>
        <Separator />
        <AppVersion />
        <Separator />
        <Button
          trailingIcon={PlavernIcon.SendOutline_20}
          onPress={() => void Linking.openURL(buildConfig.CONTACT_URL)}
        >
          {t('Send us a message')}
        </Button>
        <Separator />
        <Text variant="headline" role="heading">
          {t('How do I delete my account?')}
        </Text>
        <Text variant="footnote">
          {t(
            'To request the deletion of your account, simply click the button below. Please note that your request will take a few days to process.',
          )}
        </Text>
        <Button
          variant={ButtonVariant.SUBTLE}
          schema="secondary"
          onPress={() => void showSheet(Sheets.ACCOUNT_DELETION_CONFIRMATION)}
        >
          {t('Request account deletion')}
        </Button>
      </VStack>
    </ScrolledScreenContent>
  )
}

function OmbrelClubFaqLink() {
  // An absent or empty URL leaves no button. The label drops one final slash, so `host/faq/` reads
  // `host/faq`, while the address that opens keeps it.
  const url = customerSettings.ombrelClubFaqUrl
  if (!url) return null
  return (
    <Button variant={ButtonVariant.LINK} onPress={() => void Linking.openURL(url)}>
      {url.replace(/\/$/, '')}
    </Button>
  )
}

function FaqSkeleton() {
  // The heights double as React keys, so they have to stay different from each other.
  return [86, 104, 158].map(height => (
    <Skeleton key={height} height={height} borderRadius={RADIUS_PX['2xl']} />
  ))
}

/**
 * `Support` reads this only when it renders, after the whole module has run, so it may stand below
 * its use.
 */
const SPACE_BELOW = 24

interface SupportSectionProps {
  title: string
  content: string
}

/** A question whose answer can be folded away. */
function SupportSection({ title, content }: SupportSectionProps) {
  // Sections start open. The state lives in the section and is lost when it unmounts.
  const [isCollapsed, setIsCollapsed] = useState(false)

  // Only the chevron reacts to a press, not the title beside it. It holds nothing but an icon, so
  // the title is repeated as its accessible name.
  return (
    <VStack gap={SPACES[8]}>
      <HStack gap={SPACES[8]} justifyContent="space-between" alignItems="center" style={styles.question}>
        <Box flexShrink={1}>
          <Text variant="subhead">{title}</Text>
        </Box>
        <Pressable
          aria-label={title}
          aria-expanded={!isCollapsed}
          onPress={() => setIsCollapsed(wasCollapsed => !wasCollapsed)}
        >
          <Icon name={isCollapsed ? PlavernIcon.ChevronRightOutline_20 : PlavernIcon.ChevronDownOutline_20} />
        </Pressable>
      </HStack>
      {!isCollapsed && <Text variant="footnote">{content}</Text>}
    </VStack>
  )
}

/**
 * Like `SPACE_BELOW`, read at render time only.
 */
const styles = createStyles({
  // The answer must not cover the lower part of the button's touch area.
  question: { zIndex: 1 },
  page: { backgroundColor: COLORS.gray[100] },
})
