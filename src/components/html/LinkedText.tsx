/*
 * Shows plain text with the addresses that `linkify-it` finds as pressable runs, each after the
 * text since the previous match.
 */
import LinkifyIt from 'linkify-it'
import { Text as RunText } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { Text, type TextProps } from '@ui/text/Text'

import { useOpenLink } from './useOpenLink'

const linkify = new LinkifyIt()

/** Plain text in which web and mail addresses can be pressed. */
export function LinkedText({ children: text, ...look }: TextProps & { children: string }) {
  const openLink = useOpenLink()
  const links = linkify.match(text) ?? []
  // Without a match this is 0, and the last slice shows the whole text.
  const endOfLast = links.at(-1)?.lastIndex ?? 0

  // `url` is opened rather than the words shown: linkify adds the scheme that people leave out,
  // and `openLink` refuses an address without one.
  return (
    <Text {...look}>
      {links.map(({ index, lastIndex, url, text: address }, position) => [
        text.slice(links[position - 1]?.lastIndex ?? 0, index),
        <RunText key={lastIndex} role="link" onPress={() => openLink(url)} style={styles.link}>
          {address}
        </RunText>,
      ])}
      {text.slice(endOfLast)}
    </Text>
  )
}

const styles = createStyles({ link: { textDecorationLine: 'underline' } })
