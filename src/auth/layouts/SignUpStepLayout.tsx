/*
 * Lays out a sign-up step in Content, with the dark status bar style.
 */
import { Content, type ContentProps } from '@ui/layout/Content'
import { StatusBar } from '@ui/layout/StatusBar'

export function SignUpStepLayout({ children, ...content }: ContentProps) {
  return (
    <Content {...content}>
      <StatusBar style="dark" />
      {children}
    </Content>
  )
}
