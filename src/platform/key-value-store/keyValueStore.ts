import AsyncStorage from '@react-native-async-storage/async-storage'

import type { KeyValueStore } from './types'

// The library brings its own browser half.
export const keyValueStore: KeyValueStore = AsyncStorage
