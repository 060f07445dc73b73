import { NavigationBar } from 'expo-navigation-bar'
import { StatusBar as PlatformStatusBar } from 'react-native'

interface StatusBarProps {
  /** Colour of the clock and the icons; the platform's own when absent. */
  style?: 'light' | 'dark'
  statusBarHidden?: boolean
}

const BAR_STYLES = { light: 'light-content', dark: 'dark-content' } as const

/** Sets the system bars of the screen that renders it. */
export function StatusBar({ style, statusBarHidden = false }: StatusBarProps) {
  return (
    <>
      <PlatformStatusBar barStyle={style ? BAR_STYLES[style] : 'default'} hidden={statusBarHidden} />
      <NavigationBar style="auto" hidden={false} />
    </>
  )
}
