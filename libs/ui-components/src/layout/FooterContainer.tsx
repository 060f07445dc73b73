import { Box, type BoxProps } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'
import { useToastFloor } from '@ui/toast/toastFloor'

/** What stays at a screen's lower edge while the body scrolls: a hairline above it, and toasts above that. */
export function FooterContainer(props: Omit<BoxProps, 'ref'>) {
  const toastFloor = useToastFloor()

  return <Box borderTopWidth={SPACES[1]} borderColor={COLORS.neutralAlpha[600]} {...props} ref={toastFloor} />
}
