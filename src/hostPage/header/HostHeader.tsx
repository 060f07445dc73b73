import Animated from 'react-native-reanimated'

import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'

import { HostHeaderContent } from './HostHeaderContent'

/** Without enlarged texts. */
export const HOST_HEADER_HEIGHT = 80

/** Slides up and fades while the host's tabs scroll. */
export function HostHeader() {
  const { headerStyle, headerOpacityStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()

  return (
    // A finger that isn't on a button scrolls the list below.
    <Animated.View pointerEvents="box-none" style={headerStyle} onLayout={handleHeaderLayout}>
      <Animated.View pointerEvents="box-none" style={headerOpacityStyle}>
        <HostHeaderContent />
      </Animated.View>
    </Animated.View>
  )
}
