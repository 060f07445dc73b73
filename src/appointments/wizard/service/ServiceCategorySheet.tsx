/*
 * Lets the member tick one category and hands it back to whoever opened the sheet. The tick is
 * kept in local state until Continue is pressed, so the services behind the sheet don't change
 * while the member tries out rows.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native-actions-sheet'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonSize } from '@ui/buttons/buttonLooks'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { TableView } from '@ui/tables/TableView'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/** Narrows the services to one category, or to none. */
export function ServiceCategorySheet({
  sheetId,
  payload,
}: SheetViewProps<SheetPayload<'apts-service-categories'>>) {
  const { t } = useTranslation()
  // The payload only sets the starting value; later ticks live here.
  const [chosenId, setChosenId] = useState(payload?.selectedCategoryId)

  // Continue always returns an object, even with nothing ticked. ServiceStep relies on that: an
  // object without an id means all categories, while no result leaves its filter as it was.
  return (
    <ActionSheet id={sheetId}>
      <ScreenHeader title={t('Categories')} backgroundColor={COLORS.white} />
      <ScrollView style={styles.list}>
        <TableView
          items={(payload?.categories ?? []).map(({ id, name }) => ({
            key: String(id),
            role: 'checkbox',
            'aria-checked': id === chosenId,
            text: name,
            rightElement: id === chosenId && <Icon name={PlavernIcon.CheckOutline_20} />,
            // Pressing the ticked row clears it, and pressing another moves the tick. That makes
            // "no category" reachable, which a radio group wouldn't allow.
            onPress: () => setChosenId(id === chosenId ? undefined : id),
          }))}
        />
      </ScrollView>
      <Box padding={SPACES[24]} paddingTop={SPACES[16]}>
        <Button
          size={ButtonSize.LARGE}
          onPress={() => void closeSheet(sheetId, { selectedCategoryId: chosenId })}
        >
          {t('Continue')}
        </Button>
      </Box>
    </ActionSheet>
  )
}

/**
 * Caps the list so that a long one scrolls and the button below stays in view.
 */
const LIST_HEIGHT = 400

const styles = createStyles({ list: { maxHeight: LIST_HEIGHT, paddingHorizontal: SPACES[24] } })
