/*
 * Shows the name of the current environment and, when pressed, a modal in which another can be
 * picked and its details typed. The modal edits a flat draft that has a text for every field,
 * whatever the type. toChoice fills the draft from the current environment, and toEnvironment
 * turns it back into one that carries just what its type needs. Nothing is selected before the
 * confirm button is pressed.
 */
import { useState } from 'react'
import { Modal, Pressable } from 'react-native'

import { useEnvironmentSelection } from '@/api/environments/AppEnvironmentContext'
import { type AppEnvironment, EnvironmentType } from '@/api/environments/environments'
import { CheckoutRow } from '@/components/checkout-row/CheckoutRow'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { TextInput } from '@ui/inputs/TextInput'
import { Content } from '@ui/layout/Content'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * The fields of all types side by side, so addresses typed for a custom server survive a look at
 * another type.
 */
type Choice = {
  type: EnvironmentType
  serverUrl: string
  mobileClientSecret: string
  wsEndpoint: string
  webUrl: string
  prNumber: string
}

/**
 * The custom params are spread last to replace the empty texts. For any other type the spread gets
 * false, which adds nothing. An address that the params leave out stays an empty text, so its
 * input has a string to show.
 */
const toChoice = (environment: AppEnvironment): Choice => ({
  type: environment.type,
  serverUrl: '',
  mobileClientSecret: '',
  wsEndpoint: '',
  webUrl: '',
  prNumber: environment.type === EnvironmentType.PREVIEW ? environment.prNumber : '',
  ...(environment.type === EnvironmentType.CUSTOM && environment.params),
})

/**
 * Drops what belongs to other types: a preview with prNumber '12' becomes { type, prNumber: '12'
 * }, even if a server URL was typed before.
 */
const toEnvironment = ({ type, prNumber, ...addresses }: Choice): AppEnvironment => {
  if (type === EnvironmentType.PREVIEW) return { type, prNumber }
  if (type !== EnvironmentType.CUSTOM) return { type }

  // The last two addresses are optional. An empty one spreads as an empty string, which adds no
  // key, so it's absent rather than empty.
  const { serverUrl, mobileClientSecret, wsEndpoint, webUrl } = addresses
  return {
    type,
    params: {
      serverUrl,
      mobileClientSecret,
      ...(wsEndpoint && { wsEndpoint }),
      ...(webUrl && { webUrl }),
    },
  }
}

/** Lets a test app talk to another server until it restarts. Only testers see it: it speaks English. */
export function EnvironmentSelector() {
  const { appEnvironment, selectAppEnvironment } = useEnvironmentSelection()
  const [isOpen, setIsOpen] = useState(false)
  // Read from the environment once, when the component mounts; later edits live only here.
  const [choice, setChoice] = useState(() => toChoice(appEnvironment))

  // An input that passes its own nativeInputProps after these replaces the whole object, which is
  // why the client secret repeats autoCapitalize.
  const field = (name: Exclude<keyof Choice, 'type'>, placeholder: string) => ({
    placeholder,
    value: choice[name],
    onChangeText: (text: string) => setChoice({ ...choice, [name]: text }),
    nativeInputProps: { autoCapitalize: 'none' } as const,
  })
  const handleConfirm = () => {
    setIsOpen(false)
    selectAppEnvironment(toEnvironment(choice))
  }

  return (
    <>
      <Pressable onPress={() => setIsOpen(true)} role="button">
        <Text textAlign="right" color={COLORS.lightGrayAlpha[500]}>
          env {appEnvironment.type}
        </Text>
      </Pressable>
      <Modal visible={isOpen} animationType="slide">
        <Content safeAreaTop primaryButtonLabel="Confirm" primaryButtonOnPressAction={handleConfirm}>
          <VStack padding={SPACES[24]} gap={SPACES[12]}>
            {Object.values(EnvironmentType).map(type => (
              <CheckoutRow
                key={type}
                text={type}
                rightElement={
                  type === choice.type && (
                    <Icon name={PlavernIcon.CheckOutline_20} color={COLORS.green[500]} />
                  )
                }
                onPress={() => setChoice({ ...choice, type })}
              />
            ))}
            {choice.type === EnvironmentType.CUSTOM && (
              <>
                <TextInput {...field('serverUrl', 'Server URL')} />
                <TextInput
                  {...field('mobileClientSecret', 'Client Secret')}
                  nativeInputProps={{ autoCapitalize: 'none', secureTextEntry: true }}
                />
                <TextInput {...field('wsEndpoint', 'WS Endpoint')} />
                <TextInput {...field('webUrl', 'Web URL')} />
              </>
            )}
            {choice.type === EnvironmentType.PREVIEW && (
              <TextInput
                {...field('prNumber', 'PR number')}
                nativeInputProps={{ keyboardType: 'number-pad' }}
              />
            )}
          </VStack>
        </Content>
      </Modal>
    </>
  )
}
