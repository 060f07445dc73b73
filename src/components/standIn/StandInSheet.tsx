import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'

/** Stands where a sheet is still to be built: it shows what the sheet will be given. */
export function StandInSheet({ sheetId, payload }: { sheetId: string; payload?: object }) {
  return (
    <ActionSheet id={sheetId}>
      <ScreenHeader title={sheetId} backgroundColor={COLORS.white} onClose={() => void closeSheet(sheetId)} />
      <VStack padding={SPACES[24]} gap={SPACES[8]}>
        {Object.entries(payload ?? {}).map(([name, value]) => (
          <Text key={name}>{`${name}: ${JSON.stringify(value)}`}</Text>
        ))}
      </VStack>
    </ActionSheet>
  )
}
