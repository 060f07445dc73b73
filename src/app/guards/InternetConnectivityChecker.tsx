import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'

import { OfflineScreen } from './OfflineScreen'
import { useConnection } from './useConnection'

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
