/*
 * Builds the account tab's menu from a plain array of sections, so adding an entry means adding a
 * row, not more markup. AccountMenu translates the texts on render, lets the whitelabel config
 * decide on the Regions row and on the last section's title, and maps the rows to AccountItem. A
 * press navigates to the row's screen, which must be registered in a navigator under the same
 * name.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { config, IS_CORPORATE_APP } from '@/config/whitelabel'
import { isMarvishHost } from '@/customizations/hostSwitches'
import { Screens } from '@/navigation/screens'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { Icon, type IconName } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { TableViewItem, type TableViewItemProps } from '@ui/tables/TableViewItem'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** The way to each of the account's screens. */
export function AccountMenu() {
  const { t } = useTranslation()
  const navigation = useNavigation()

  // Titles and row texts also serve as React keys below, so translated titles must differ from
  // each other, and so must the texts within one section. The Regions row is spread in from an
  // array of one or none, which leaves no empty slot in the list when the app is not corporate.
  const sections = [
    {
      title: t('Account'),
      rows: [
        {
          text: t('Personal information'),
          icon: PlavernIcon.UserCircleOutline_20,
          screen: Screens.ACCOUNT_EDIT_PROFILE,
        },
        {
          text: t('My memberships'),
          icon: PlavernIcon.MembershipsOutline_20,
          screen: Screens.ACCOUNT_MEMBERSHIPS,
        },
        {
          text: t('Payment methods'),
          icon: PlavernIcon.CardOutline_20,
          screen: Screens.ACCOUNT_PAYMENT_METHODS,
        },
      ],
    },
    {
      title: t('Settings'),
      rows: [
        ...(IS_CORPORATE_APP
          ? [
              {
                text: t('Regions'),
                icon: PlavernIcon.LocationOutline_20,
                screen: Screens.ACCOUNT_HOST_MANAGEMENT_REGION,
              },
            ]
          : []),
        { text: t('Support'), icon: PlavernIcon.FaqOutline_20, screen: Screens.ACCOUNT_SUPPORT },
        {
          text: t('App settings'),
          icon: PlavernIcon.SettingsOutline_20,
          screen: Screens.ACCOUNT_APP_SETTINGS,
        },
      ],
    },
    {
      title: isMarvishHost(config.HOST_IDS ?? []) ? t('Refer a Friend') : t('Refer & Earn'),
      rows: [
        {
          text: t("Friends you've referred"),
          icon: PlavernIcon.ReferOutline_20,
          screen: Screens.ACCOUNT_REFERRED_FRIENDS,
        },
      ],
    },
  ]

  // Position is counted per section: with three rows, index 0 is the top and index 2 the bottom.
  // The referral section has a single row, which is both.
  return sections.map(({ title, rows }) => (
    <VStack key={title} gap={SPACES[4]}>
      <SectionHeader title={title} />
      <VStack gap={SPACES[1]}>
        {rows.map(({ text, icon, screen }, index) => (
          <AccountItem
            key={text}
            text={text}
            icon={icon}
            onPress={() => navigation.navigate(screen)}
            isTop={index === 0}
            isBottom={index === rows.length - 1}
          />
        ))}
      </VStack>
    </VStack>
  ))
}

/**
 * The two side elements are left out of the props because AccountItem fills them itself.
 */
interface AccountItemProps extends Omit<TableViewItemProps, 'leftElement' | 'rightElement'> {
  icon: IconName
  text: string
}

/**
 * The icon name is taken out here, and the remaining props reach TableViewItem untouched. They are
 * spread last, so they would win over a prop set before them.
 */
function AccountItem({ icon, ...row }: AccountItemProps) {
  return (
    <TableViewItem
      leftElement={
        <Box padding={SPACES[4]} borderRadius={RADIUS_PX.md} backgroundColor={COLORS.primary[100]}>
          <Icon name={icon} />
        </Box>
      }
      rightElement={<Icon name={PlavernIcon.ChevronRightOutline_20} />}
      {...row}
    />
  )
}
