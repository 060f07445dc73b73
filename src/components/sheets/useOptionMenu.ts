import { useActionSheet } from '@expo/react-native-action-sheet'
import { useTranslation } from 'react-i18next'
import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { focusMenu } from '@ui/platform/focusStart'
import { RADIUS_PX } from '@ui/theme/radii'
import { Font } from '@ui/theme/typography'
import { raiseToastFloor } from '@ui/toast/toastFloor'

// Of the menu that the library renders; an iPhone's own is as tall.
const ROW_HEIGHT = 56
const HEADING_HEIGHT = 80

const FONT = { fontFamily: Font.Inter }

type Option = { text: string; onChoose: () => void; isDestructive?: boolean }

interface OptionMenu {
  title?: string
  message?: string
  options: Option[]
}

/** Lets the member choose from a few options, or cancel. iPhones have a menu of their own. */
export const useOptionMenu = () => {
  const { t } = useTranslation()
  const { bottom } = useSafeAreaInsets()
  const { showActionSheetWithOptions } = useActionSheet()

  return ({ options, ...heading }: OptionMenu) => {
    const rowsHeight = (options.length + 1) * ROW_HEIGHT
    const lowerToasts = raiseToastFloor(
      rowsHeight + (heading.title || heading.message ? HEADING_HEIGHT : 0) + bottom,
    )
    showActionSheetWithOptions(
      {
        ...heading,
        // In a browser only a modal keeps the focus.
        useModal: Platform.OS === 'web',
        options: [...options.map(({ text }) => text), t('Cancel')],
        cancelButtonIndex: options.length,
        destructiveButtonIndex: options.flatMap(({ isDestructive }, index) => (isDestructive ? index : [])),
        titleTextStyle: FONT,
        messageTextStyle: FONT,
        textStyle: FONT,
        containerStyle: {
          borderTopLeftRadius: RADIUS_PX.xl,
          borderTopRightRadius: RADIUS_PX.xl,
          // Android's own bar lies over the page.
          paddingBottom: bottom,
        },
      },
      (index = options.length) => {
        lowerToasts()
        options[index]?.onChoose()
      },
    )
    focusMenu()
  }
}
