import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { COLORS, SPACES, Text, VStack } from '@ui'

import { ActionSheet } from './ActionSheet'
import { closeSheet } from './closeSheet'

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
