/*
 * Lays out a page with centred heading texts above a padded body, inside the scaffold that
 * `Content` provides. All props other than the texts and children go on to `Content`.
 */
import { View } from 'react-native'

import { Content, type ContentProps } from '@ui/layout/Content'
import { StatusBar } from '@ui/layout/StatusBar'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

export interface AuthScreenLayoutProps extends ContentProps {
  header: string
  /**
   * Also sets the size of the header: with a subheader it is a `headline`, without one a `title1`.
   * An empty string counts as none.
   */
  subheader?: string
  /**
   * Stands below the subheader in the same style, and shows without one too, leaving the header's
   * size alone.
   */
  detailText?: string
}

/** A heading, a form and a button at the foot. */
export function AuthScreenLayout({
  header,
  subheader,
  detailText,
  children,
  ...content
}: AuthScreenLayoutProps) {
  return (
    <Content {...content}>
      <StatusBar style="dark" />
      <View style={styles.heading}>
        <Text variant={subheader ? 'headline' : 'title1'} textAlign="center" role="heading">
          {header}
        </Text>
        {!!subheader && <Explanation text={subheader} />}
        {!!detailText && <Explanation text={detailText} />}
      </View>
      <View style={styles.body}>{children}</View>
    </Content>
  )
}

function Explanation({ text }: { text: string }) {
  return (
    <Text variant="caption1" color={COLORS.secondary[500]} textAlign="center">
      {text}
    </Text>
  )
}

const styles = createStyles({
  heading: { gap: SPACES[8], paddingHorizontal: SPACES[24] },
  body: { padding: SPACES[24] },
})
