/*
 * Shows the current route's name as the title and lists its parameters, one line each, so that a
 * navigation call can be checked by eye. The header's close button goes back.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { ScrollView } from 'react-native'

import { ModalHeader } from '@/components/modals/ModalHeader'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/** Stands where a screen is still to be built: it shows what the screen will be given. */
export function StandInScreen() {
  const navigation = useNavigation()
  // A route opened without parameters has none here, and the list below is then empty.
  const { name, params } = useRoute()

  // A value that JSON can't express, such as a function, is listed as "undefined".
  return (
    <>
      <ModalHeader title={name} navigation={navigation} noBackButton onClose={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {Object.entries(params ?? {}).map(([parameter, value]) => (
          <Text key={parameter}>{`${parameter}: ${JSON.stringify(value)}`}</Text>
        ))}
      </ScrollView>
    </>
  )
}

const styles = createStyles({ content: { padding: SPACES[24], gap: SPACES[8] } })
