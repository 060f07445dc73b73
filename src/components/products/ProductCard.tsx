/*
 * Shows a product as a card: picture or placeholder, name, and, as the caller wishes, a price and
 * a buy button. The card and its button share one `onPress`, so both lead to the same place. Being
 * sold out changes only the button here; whether the card itself can still be pressed depends on
 * the `onPress` passed in. The remaining card props are spread last and win over the defaults set
 * here.
 */
import { useTranslation } from 'react-i18next'

import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { Card, type CardProps } from '@ui/cards/Card'
import { Separator } from '@ui/cards/Separator'
import { Icon } from '@ui/icons/Icon'
import { ImageIcon } from '@ui/icons/semanticIcons'
import { Image } from '@ui/images/Image'
import { useLoadablePicture } from '@ui/images/useLoadablePicture'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export interface ProductCardProps extends Pick<CardProps, 'withShadow' | 'flexGrow'> {
  name: string
  imageUrl?: string | null
  currency?: string | null
  price: number
  /** The cheapest of several prices. */
  priceIsFrom: boolean
  /**
   * Disables and relabels the buy button; without that button it has no visible effect.
   */
  isSoldOut: boolean
  showBuyButton?: boolean
  showPrice?: boolean
  onPress?: () => void
}

/**
 * Width over height, used by both the picture and its placeholder, so that cards are equally tall
 * with or without an image: 133 wide gives 100 high.
 */
const PICTURE_RATIO = 1.33

export function ProductCard({
  name,
  imageUrl,
  currency,
  price,
  priceIsFrom,
  isSoldOut,
  showBuyButton = false,
  showPrice = true,
  onPress,
  ...card
}: ProductCardProps) {
  const { t } = useTranslation()
  // Without a `source` the grey box with the icon is drawn instead.
  const picture = useLoadablePicture(imageUrl)
  // Formatted before it enters the translation, which only places the finished text after "from".
  const localizedPrice = formatCurrencyValue(price, currency)

  return (
    <Card
      onPress={onPress}
      {...(showBuyButton && { holdsButtons: true, role: 'group', 'aria-label': name })}
      gap={SPACES[12]}
      padding={SPACES[12]}
      {...card}
    >
      {picture.source ? (
        <Image {...picture} alt={name} aspectRatio={PICTURE_RATIO} borderRadius={RADIUS_PX.xl} />
      ) : (
        <Box
          aspectRatio={PICTURE_RATIO}
          alignItems="center"
          justifyContent="center"
          borderRadius={RADIUS_PX.xl}
          backgroundColor={COLORS.gray[200]}
        >
          <Icon name={ImageIcon} color={COLORS.gray[500]} />
        </Box>
      )}
      <VStack flexGrow={1} gap={SPACES[4]}>
        <Text variant="footnote" bold numberOfLines={2}>
          {name}
        </Text>
        {showPrice && (
          <Text variant="footnote">
            {priceIsFrom ? t('from {{localizedPrice}}', { localizedPrice }) : localizedPrice}
          </Text>
        )}
      </VStack>
      {showBuyButton && (
        <>
          <Separator />
          <Button
            variant={ButtonVariant.SUBTLE}
            size={ButtonSize.SMALL}
            disabled={isSoldOut}
            onPress={onPress}
          >
            {isSoldOut ? t('Sold out') : t('Buy')}
          </Button>
        </>
      )}
    </Card>
  )
}
