import type { ReactNode } from 'react'

import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

/** Facts with their icons, one under the other. */
export function PropertiesSection({ children }: { children: ReactNode }) {
  return <VStack gap={SPACES[12]}>{children}</VStack>
}
