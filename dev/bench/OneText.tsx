import { registerRootComponent } from 'expo'
import { Text } from 'react-native'

/** The least that React Native can show: what the app's own start is measured against. */
registerRootComponent(() => <Text>Sign Up</Text>)
