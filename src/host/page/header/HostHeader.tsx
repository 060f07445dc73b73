import { memo } from 'react'
import Animated from 'react-native-reanimated'

import { useCollapsibleHeaderStyles } from '@ui/collapsing-header/useCollapsibleHeaderStyles'

import { HostHeaderContent } from './HostHeaderContent'

/** Slides up and fades while the host's tabs scroll. */
export const HostHeader = memo(function HostHeader() {
  const { headerStyle, headerOpacityStyle, handleHeaderLayout } = useCollapsibleHeaderStyles()

  return (
    // A finger that isn't on a button scrolls the list below.
    <Animated.View pointerEvents="box-none" style={headerStyle} onLayout={handleHeaderLayout}>
      <Animated.View pointerEvents="box-none" style={headerOpacityStyle}>
        <HostHeaderContent />
      </Animated.View>
    </Animated.View>
  )
})
