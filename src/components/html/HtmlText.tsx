/*
 * Draws HTML written by hosts as native views. `parseHtml` turns the string into blocks, and
 * `HtmlBlocks` draws each by its kind, calling itself for the blocks within list items and quotes.
 * The variant and colour go down unchanged through these calls, while bold, italic and links come
 * with the single runs. Pressing a linked run or picture goes through `useOpenLink`, which checks
 * the address once more before opening it.
 */
import { useState } from 'react'
import { Text as RunText, View } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { Image } from '@ui/images/Image'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { toInk } from '@ui/theme/readableColor'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'
import type { TextVariant } from '@ui/theme/typography'

import { parseHtml, type HtmlBlock, type HtmlPicture, type HtmlTextTag } from './parseHtml'
import type { TextRun } from './textLine'
import { useOpenLink } from './useOpenLink'

interface HtmlTextProps {
  html: string
  /** Of plain text; headings have their own. */
  variant?: TextVariant
  color?: string
}

/** Text with markup that a host has written. */
export function HtmlText({ html, variant = 'body', color }: HtmlTextProps) {
  return <HtmlBlocks blocks={parseHtml(html)} variant={variant} color={color} />
}

/**
 * `p` and `div` have no entry: the undefined they give lets the caller's variant through and
 * leaves out the heading role.
 */
const headings: Partial<Record<HtmlTextTag, TextVariant>> = {
  h1: 'title2',
  h2: 'title3',
  h3: 'headline',
  h4: 'subhead',
  h5: 'subhead',
  h6: 'subhead',
}

interface HtmlBlocksProps {
  blocks: HtmlBlock[]
  variant: TextVariant
  color?: string
}

function HtmlBlocks({ blocks, ...look }: HtmlBlocksProps) {
  return blocks.map((block, index) => {
    switch (block.kind) {
      case 'text': {
        const heading = headings[block.tag]
        // A `div` is a bare line and stays close to the one above, while paragraphs and headings
        // keep a gap. The first block has none, so that text starts level with the bullet of its
        // item or the top of its quote.
        return (
          <Text
            key={index}
            variant={heading ?? look.variant}
            color={look.color}
            role={heading && 'heading'}
            style={block.tag !== 'div' && index > 0 && styles.paragraph}
          >
            {block.runs.map((run, runIndex) => (
              <Run key={runIndex} {...run} />
            ))}
          </Text>
        )
      }
      case 'list':
        // The number is the item's position plus one. `parseHtml` has already dropped items
        // without content, so the count has no gaps.
        return (
          <View key={index} role="list" style={styles.list}>
            {block.items.map((item, itemIndex) => (
              <View key={itemIndex} role="listitem" style={styles.item}>
                <Text {...look}>{block.isNumbered ? `${itemIndex + 1}.` : '•'}</Text>
                <View style={styles.itemContent}>
                  <HtmlBlocks blocks={item} {...look} />
                </View>
              </View>
            ))}
          </View>
        )
      case 'quote':
        return (
          <View key={index} style={styles.quote}>
            <HtmlBlocks blocks={block.blocks} {...look} />
          </View>
        )
      case 'picture':
        return (
          <View key={index} style={index > 0 && styles.paragraph}>
            <Picture {...block} />
          </View>
        )
    }
  })
}

/** Holds the place of a picture whose own ratio isn't known yet. */
const USUAL_RATIO = 4 / 3

function Picture({ address, description, width, href }: HtmlPicture) {
  const openLink = useOpenLink()
  // Zeros mean that nothing has loaded yet: 0 / 0 is NaN, which is falsy, so `USUAL_RATIO` applies
  // until `onLoad` brings the real size.
  const [ownSize, setOwnSize] = useState({ width: 0, height: 0 })

  // The host's width goes before the picture's own, and both are only upper limits, so a narrow
  // screen can still shrink it. Before loading, the own width of 0 must become undefined: a
  // maximum of 0 would leave the picture no room.
  const size = { maxWidth: width ?? (ownSize.width || undefined) }
  const picture = (
    <Image
      source={address}
      alt={description}
      aspectRatio={ownSize.width / ownSize.height || USUAL_RATIO}
      borderRadius={RADIUS_PX.xl}
      hideImageOnError
      onLoad={setOwnSize}
    />
  )

  if (!href) return <View style={size}>{picture}</View>
  // A picture without a description would be a link without a name, so its address serves as the
  // label.
  return (
    <Pressable role="link" aria-label={description || href} onPress={() => openLink(href)} style={size}>
      {picture}
    </Pressable>
  )
}

function Run({ text, isBold, isItalic, isUnderlined, isStruck, href }: TextRun) {
  const openLink = useOpenLink()

  // The decorations all set `textDecorationLine`, and the last style wins: underlined and struck
  // alone would end up only struck, so the combined style has to follow both.
  return (
    <RunText
      role={href ? 'link' : undefined}
      onPress={href ? () => openLink(href) : undefined}
      style={[
        isBold && styles.bold,
        isItalic && styles.italic,
        isUnderlined && styles.underlined,
        isStruck && styles.struck,
        isUnderlined && isStruck && styles.underlinedAndStruck,
        href !== undefined && styles.link,
      ]}
    >
      {text}
    </RunText>
  )
}

const styles = createStyles({
  paragraph: { marginTop: SPACES[12] },
  list: { marginVertical: SPACES[8], gap: SPACES[4] },
  item: { flexDirection: 'row', gap: SPACES[8], paddingLeft: SPACES[8] },
  itemContent: { flex: 1 },
  quote: {
    marginVertical: SPACES[8],
    paddingLeft: SPACES[12],
    borderLeftWidth: SPACES[2],
    borderLeftColor: COLORS.gray[300],
  },
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  underlinedAndStruck: { textDecorationLine: 'underline line-through' },
  link: { color: toInk(COLORS.primary[500]) },
})
