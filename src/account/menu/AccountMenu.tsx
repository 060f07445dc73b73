/*
 * Keeps the account rows as data and turns them into grouped, pressable items. Sections without
 * rows are dropped before rendering, so a build that offers no settings shows no empty "Settings"
 * title. A press runs the row's own navigation callback.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { IS_CORPORATE_APP } from '@/config/whitelabel'
import { Screens } from '@/navigation/screens'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { AccountItem } from './AccountItem'

/** The way to each of the account's screens. */
export function AccountMenu() {
  const { t } = useTranslation()
  const navigation = useNavigation()

  // Built during render because the texts come from the translation hook. Section titles and row
  // texts also serve as React keys, so titles must differ from one another, and so must the texts
  // within a section.
  const sections = [
    {
      title: t('Account'),
      rows: [
        {
          text: t('My memberships'),
          icon: PlavernIcon.MembershipsOutline_20,
          open: () => navigation.navigate(Screens.ACCOUNT_MEMBERSHIPS),
        },
        {
          text: t('Payment methods'),
          icon: PlavernIcon.CardOutline_20,
          open: () => navigation.navigate(Screens.ACCOUNT_PAYMENT_METHODS),
        },
      ],
    },
    {
      title: t('Settings'),
      rows: IS_CORPORATE_APP
        ? [
            {
              text: t('Regions'),
              icon: PlavernIcon.LocationOutline_20,
              open: () => navigation.navigate(Screens.ACCOUNT_HOST_MANAGEMENT_REGION),
            },
          ]
        : [],
    },
  ]

  // The row index decides the outer edges: with two rows, index 0 is the top and index 1 the
  // bottom, while a single row is both.
  return sections
    .filter(({ rows }) => rows.length > 0)
    .map(({ title, rows }) => (
      <VStack key={title} gap={SPACES[4]}>
        <SectionHeader title={title} />
        <VStack gap={SPACES[1]}>
          {rows.map(({ text, icon, open }, index) => (
            <AccountItem
              key={text}
              text={text}
              icon={icon}
              onPress={open}
              isTop={index === 0}
              isBottom={index === rows.length - 1}
            />
          ))}
        </VStack>
      </VStack>
    ))
}
