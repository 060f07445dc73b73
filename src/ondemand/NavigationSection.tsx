import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface NavigationSectionProps {
  title: string
  buttonText: string
  onPress: () => void
}

/** Leads to what the thing on the screen is a part of. */
export function NavigationSection({ title, buttonText, onPress }: NavigationSectionProps) {
  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {title}
      </Text>
      <Button
        variant={ButtonVariant.SUBTLE}
        schema="secondary"
        trailingIcon={PlavernIcon.ArrowRightOutline_20_1}
        style={styles.row}
        onPress={onPress}
      >
        {buttonText}
      </Button>
    </VStack>
  )
}

const styles = createStyles({ row: { justifyContent: 'flex-start' } })
