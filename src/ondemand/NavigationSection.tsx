/*
 * Renders a titled section with a single button that calls back to its owner. It knows no route
 * itself, so the caller decides where the press leads.
 */
import { TitledSection } from '@ui/cards/TitledSection'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'

interface NavigationSectionProps {
  title: string
  buttonText: string
  onPress: () => void
}

/** Leads to what the thing on the screen is a part of. */
export function NavigationSection({ title, buttonText, onPress }: NavigationSectionProps) {
  return (
    <TitledSection title={title}>
      <Button
        variant={ButtonVariant.SUBTLE}
        schema="secondary"
        trailingIcon={PlavernIcon.ArrowRightOutline_20_1}
        style={styles.row}
        onPress={onPress}
      >
        {buttonText}
      </Button>
    </TitledSection>
  )
}

/**
 * Moves label and arrow to the start of the row, where the text of a list entry would stand.
 */
const styles = createStyles({ row: { justifyContent: 'flex-start' } })
