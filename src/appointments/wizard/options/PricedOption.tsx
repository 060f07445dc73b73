import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'

import { AppointmentItemPrice } from '@/bookings/appointmentPrice/AppointmentItemPrice'
import { toPlainText } from '@/components/html/toPlainText'
import { Sheets } from '@/navigation/sheets'
import { showSheet } from '@/navigation/showSheet'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { WizardOption } from './WizardOption'

interface PricedOptionProps
  extends
    Pick<ComponentProps<typeof WizardOption>, 'isChosen' | 'isMultiple' | 'onPress'>,
    Omit<ComponentProps<typeof AppointmentItemPrice>, 'color'> {
  name: string
  /** Two lines of it show; the rest is a tap away. */
  description?: string | null
  /** What the info button tells, where that is more than the description. */
  info?: string | null
  durationInMinutes: number
}

/** A service or an add-on: what it is, what it costs and how long it takes. */
export function PricedOption({
  name,
  description,
  info = description,
  durationInMinutes,
  isChosen,
  isMultiple,
  onPress,
  ...price
}: PricedOptionProps) {
  const { t } = useTranslation()

  return (
    <WizardOption
      isChosen={isChosen}
      isMultiple={isMultiple}
      onPress={onPress}
      sideButton={
        info
          ? {
              icon: PlavernIcon.InfoOutline_20,
              label: t('About {{name}}', { name }),
              onPress: () => void showSheet(Sheets.DESCRIPTION, { payload: { name, description: info } }),
            }
          : undefined
      }
    >
      {color => (
        <>
          <VStack gap={SPACES[2]} flex={1}>
            <Text variant="callout" color={color}>
              {name}
            </Text>
            {description ? (
              <Text variant="footnote" color={color} numberOfLines={2} style={styles.description}>
                {toPlainText(description)}
              </Text>
            ) : null}
          </VStack>
          <VStack alignItems="flex-end" maxWidth={PRICE_WIDTH}>
            <AppointmentItemPrice {...price} color={color} />
            {durationInMinutes > 0 && (
              <Text variant="footnote" color={color} style={styles.duration}>
                {`${durationInMinutes} ${t('min')}`}
              </Text>
            )}
          </VStack>
        </>
      )}
    </WizardOption>
  )
}

// A reduced price stands under the old one rather than squeeze the name.
const PRICE_WIDTH = '45%'

const styles = createStyles({
  description: { opacity: 0.6 },
  duration: { opacity: 0.7 },
})
