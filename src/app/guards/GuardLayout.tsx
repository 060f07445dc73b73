import { useLayoutEffect } from 'react'

import { AuthScreenLayout, type AuthScreenLayoutProps } from '@/components/screens/AuthScreenLayout'
import { showFirstScreen } from '@/platform/splash/firstScreen'
import { createStyles } from '@ui/styles/createStyles'

/** A screen in place of the whole app: its few words stand in the middle. */
export function GuardLayout(props: AuthScreenLayoutProps) {
  useLayoutEffect(showFirstScreen, [])

  return <AuthScreenLayout safeAreaTop scrollViewProps={centred} {...props} />
}

const styles = createStyles({ content: { flexGrow: 1, justifyContent: 'center' } })
const centred = { contentContainerStyle: styles.content }
