import type { ReactNode } from 'react'

import { SPACES, VStack } from '@ui'

/** Facts with their icons, one under the other. */
export function PropertiesSection({ children }: { children: ReactNode }) {
  return <VStack gap={SPACES[12]}>{children}</VStack>
}
