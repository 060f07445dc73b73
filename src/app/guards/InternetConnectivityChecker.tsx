import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

import { loadedLater } from '@ui/primitives/loadedLater'
import { createStyles } from '@ui/styles/createStyles'

import { useConnection } from './useConnection'

const OfflineScreen = loadedLater(async () => (await import('./OfflineScreen')).OfflineScreen)

/** Without a connection the offline screen lies over the app, which keeps what the member was doing. */
export function InternetConnectivityChecker({ children }: PropsWithChildren) {
  const { isConnected, checkConnection } = useConnection()

  return (
    <>
      <View style={styles.app} aria-hidden={!isConnected}>
        {children}
      </View>
      {!isConnected && <OfflineScreen onCheck={checkConnection} />}
    </>
  )
}

const styles = createStyles({ app: { flex: 1 } })
