// The one entry point of the library: features take every name from here.
// Inside the library import the file itself, never this index.

// Theme
export { UIComponentsProvider } from './provider/UIComponentsProvider'
export { AVATAR, STYLED_AVATAR_SIZES, type AvatarSize } from './theme/avatars'
export { STYLED_BUTTONS } from './theme/buttons'
export { COLORS, getColorShades, getShade, type ColorSchema } from './theme/colors'
export { ICONS, type IconSize } from './theme/icons'
export { STYLED_INPUTS } from './theme/inputs'
export { RADIUS_PX } from './theme/radii'
export { onPrimary, readableColor } from './theme/readableColor'
export { SPACES } from './theme/spaces'
export { styledTheme } from './theme/styledTheme'
export { Font, STYLED_TYPOGRAPHY, type TextVariant } from './theme/typography'

// Styles
export { createStyles } from './styles/createStyles'
export { fromPxValue, toPxValue } from './styles/px'
export { addValueToDimensionValue } from './formatting/addValueToDimensionValue'

// Layout primitives
export { Box, type BoxProps } from './primitives/Box'
export { HStack, Stack, VStack } from './primitives/Stack'

// Motion primitives
export { AnimatedPath } from './primitives/AnimatedPath'
export { AnimatedView } from './primitives/AnimatedView'
export { ExpandingView } from './primitives/ExpandingView'
export { FadingView } from './primitives/FadingView'
export { RotatingView } from './primitives/RotatingView'
export { BounceInButton } from './buttons/BounceInButton'

// Clipboard
export { useClipboard } from './clipboard/useClipboard'

// Text
export { Text, type TextProps } from './text/Text'

// Icons
export { Icon, type IconName, type IconProps } from './icons/Icon'
export { PlavernIcon } from './icons/PlavernIcon'
export { SvgIcon } from './icons/SvgIcon'
export { PlavernSvgIcon } from './icons/svgIcons'
export * from './icons/semanticIcons'

// Buttons
export { Button, type ButtonProps } from './buttons/Button'
export { ButtonSize, ButtonVariant } from './buttons/buttonLooks'
export { IconButton } from './buttons/IconButton'
export { LoadingIcon } from './buttons/LoadingIcon'
export { ScalePressable } from './buttons/ScalePressable'

// Text inputs and fields
export { DatePickerField } from './form/DatePickerField'
export { EmailInputField } from './form/EmailInputField'
export { NumberInputField } from './form/NumberInputField'
export { PasswordInputField } from './form/PasswordInputField'
export { emailRegex, phoneRegex } from './form/patterns'
export { TextAreaField } from './form/TextAreaField'
export { TextInputField } from './form/TextInputField'
export type { FieldRules, FormFieldProps } from './form/useFormField'
export { FormError } from './inputs/FormError'
export { FormLabel } from './inputs/FormLabel'
export { InputControl } from './inputs/InputControl'
export { InputSize, InputVariant } from './inputs/inputLooks'
export { PasswordInput } from './inputs/PasswordInput'
export { SearchInput } from './inputs/SearchInput'
export { TextArea } from './inputs/TextArea'
export { TextInput } from './inputs/TextInput'

// Selects and switches
export { BaseSelectSkeleton } from './selects/BaseSelectSkeleton'
export { OptionTabs } from './selects/OptionTabs'
export { OptionTabsInput } from './selects/OptionTabsInput'
export { OptionTabsInputField } from './selects/OptionTabsInputField'
export { PhoneInputField } from './selects/PhoneInputField'
export { getSkeletonSelectItems, Select, type SelectItemData } from './selects/Select'
export { SelectField } from './selects/SelectField'
export { Switch } from './selects/Switch'
export { SwitchField } from './selects/SwitchField'

// Dates
export { DateMonthSelect } from './dates/DateMonthSelect'
export { DateMonthSelectField } from './dates/DateMonthSelectField'
export { DateSelect } from './dates/DateSelect'

// Toast and blur
export { BlurBanner } from './toast/BlurBanner'
export { BlurView } from './toast/BlurView'
export { useToast } from './toast/toastContext'
export { ToastContextProvider } from './toast/ToastContextProvider'

// Tabs
export { BadgedTabBar, type BadgedTabBarProps } from './tabs/BadgedTabBar'
export { IconTabBar, type IconTabBarProps } from './tabs/IconTabBar'
export { IconTabBarSkeleton } from './tabs/IconTabBarSkeleton'
export type { SceneProps, TabRoute } from './tabs/tabRoute'
export { TabView, TabViewContext, useTabView } from './tabs/TabView'
export { TabBarIcon } from './tabs/TabBarIcon'
export { TabBarIconBadged } from './tabs/TabBarIconBadged'

// Lists
export { FlatList, FlatListFn, type FlatListProps } from './lists/FlatList'
export { InfiniteList, type InfiniteListPaging, type InfiniteListProps } from './lists/InfiniteList'
export { ListEmptyComponent } from './lists/ListEmptyComponent'
export { ListItemLineSeparator } from './lists/ListItemLineSeparator'
export { ListItemSeparator } from './lists/ListItemSeparator'
export { DEFAULT_LIST_ITEM_SPACING } from './lists/listSpacing'
export { Section, type SectionProps } from './lists/Section'
export { SectionSkeleton } from './lists/SectionSkeleton'
export { generateCards, SkeletonRenderItem } from './lists/SkeletonRenderItem'
export type { ListViewHandle } from './platform/scroll/listViewTypes'

// Table views
export { SwipeTableView, type SwipeTableViewProps } from './tables/SwipeTableView'
export { TableView, type TableViewProps } from './tables/TableView'
export { TableViewItem, type TableViewItemData, type TableViewItemProps } from './tables/TableViewItem'
export { TableViewSkeleton } from './tables/TableViewSkeleton'

// Collapsing header
export {
  CollapsibleHeaderContext,
  CollapsibleHeaderContextProvider,
  useCollapsibleHeader,
} from './collapsing-header/CollapsibleHeaderContext'
export {
  ScrollSharedValueContext,
  ScrollSharedValueContextProvider,
  useScrollSharedValue,
} from './collapsing-header/ScrollSharedValueContext'
export {
  COMMON_COLLAPSIBLE_STYLE,
  useCollapsibleHeaderStyles,
} from './collapsing-header/useCollapsibleHeaderStyles'
export { useScrollUpOnEmptyData } from './collapsing-header/useScrollUpOnEmptyData'

// Screen layout
export { AnimatedScrollView } from './layout/AnimatedScrollView'
export { Content, type ContentProps } from './layout/Content'
export { FooterContainer } from './layout/FooterContainer'
export { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from './layout/KeyboardAvoidingView'
export { ScreenContent, type ScreenContentProps } from './layout/ScreenContent'
export { ScrolledScreenContent, type ScrolledScreenContentProps } from './layout/ScrolledScreenContent'
export { StatusBar } from './layout/StatusBar'

// Pictures and placeholders
export { Avatar } from './images/Avatar'
export { Circle } from './images/Circle'
export { DefaultEventImage } from './images/DefaultEventImage'
export { Image } from './images/Image'
export { useLoadablePicture } from './images/useLoadablePicture'
export { CourseCardSkeleton } from './cards/CourseCardSkeleton'
export { MembershipCardSkeleton } from './cards/MembershipCardSkeleton'
export { VideoCardSkeleton } from './cards/VideoCardSkeleton'
export { BadgeLoadingSkeleton } from './badges/BadgeLoadingSkeleton'
export { Skeleton } from './skeleton/Skeleton'
export { ImageWithOverlay } from './media/ImageWithOverlay'
export { MediaItemPreview, type MediaItemType } from './media/MediaItemPreview'
export { VideoPlayerComponent } from './media/VideoPlayerComponent'

// Cards, badges and marks
export { AvatarBadge, type AvatarBadgeEntry } from './badges/AvatarBadge'
export { Badge, BadgeSize } from './badges/Badge'
export { BadgeCollection } from './badges/BadgeCollection'
export { Chip, ChipSize } from './badges/Chip'
export { IconWithBackground } from './badges/IconWithBackground'
export { BorderedCard } from './cards/BorderedCard'
export { Card, type CardProps } from './cards/Card'
export { CARD_FULL_SIZE_WIDTH, CARD_HORIZONTAL_SIZE } from './cards/cardSizes'
export { SectionHeader } from './cards/SectionHeader'
export { SelectableContainer, SelectionState } from './cards/SelectableContainer'
export { Separator } from './cards/Separator'
export { shadowMixin } from './cards/shadowMixin'
export { ContentStatusBadge } from './media/ContentStatusBadge'
export { VideoDurationBadge } from './media/VideoDurationBadge'
export { InfoBox } from './notes/InfoBox'
export { MessageBox } from './notes/MessageBox'
export { Note } from './notes/Note'
export { ProgressBar } from './notes/ProgressBar'
export { PropertiesSectionItem } from './notes/PropertiesSectionItem'
export { QuizBar } from './notes/QuizBar'
export { RotatedViewPair } from './notes/RotatedViewPair'
export { VerticalDurationMarker } from './notes/VerticalDurationMarker'
