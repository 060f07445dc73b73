import { useActionSheet } from '@expo/react-native-action-sheet'
import { useTranslation } from 'react-i18next'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { RADIUS_PX } from '@ui/theme/radii'
import { Font } from '@ui/theme/typography'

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

  return ({ options, ...heading }: OptionMenu) =>
    showActionSheetWithOptions(
      {
        ...heading,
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
      (index = options.length) => options[index]?.onChoose(),
    )
}
