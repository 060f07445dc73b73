import type { ReactNode } from 'react'

import { HStack } from '@ui/primitives/Stack'

export function BadgeCollection({ children }: { children: ReactNode }) {
  return <HStack flexWrap="wrap">{children}</HStack>
}
