/*
 * Lays a title and a link at the two ends of a row of fixed height, which stays the same when
 * either is missing.
 */
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import type { BoxProps } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface SectionHeaderProps extends Pick<BoxProps, 'marginLeft' | 'marginRight'> {
  title?: string
  /** Shows only together with `linkOnPress`. */
  linkText?: string
  /**
   * Its button is announced with the title after the link text, such as "See all, Courses", so
   * that equal links under different titles can be told apart. Without a title the link text
   * stands alone.
   */
  linkOnPress?: () => void
  /**
   * Has no effect while the link itself is not shown.
   */
  showLinkArrow?: boolean
}

export function SectionHeader({
  title,
  linkText,
  linkOnPress,
  showLinkArrow,
  marginLeft,
  marginRight,
}: SectionHeaderProps) {
  // The `!!` turns an empty string into false, since React Native takes no bare string outside a
  // `Text`.
  return (
    <HStack
      height={SPACES[44]}
      alignItems="center"
      justifyContent="space-between"
      marginLeft={marginLeft}
      marginRight={marginRight}
    >
      {!!title && (
        <Text variant="headline" role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      {!!linkText && linkOnPress && (
        <HStack gap={SPACES[4]} alignItems="center">
          <Button
            size={ButtonSize.SMALL}
            variant={ButtonVariant.LINK}
            onPress={linkOnPress}
            accessibilityLabel={title ? `${linkText}, ${title}` : undefined}
          >
            {linkText}
          </Button>
          {showLinkArrow && <Icon name={PlavernIcon.ChevronRightOutline_20} />}
        </HStack>
      )}
    </HStack>
  )
}

/**
 * A long title gives way and is cut to one line, instead of pushing the link out of the row.
 */
const styles = createStyles({ title: { flexShrink: 1 } })
