/*
 * Fills the chat with four grey bubbles while its messages load.
 */
import { Box } from '@ui/primitives/Box'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * The sides follow MessageItem: the host's messages at the start, the member's at the end.
 */
const BUBBLES = [
  { width: '55%', height: 56, alignSelf: 'flex-start' },
  { width: '40%', height: 56, alignSelf: 'flex-end' },
  { width: '70%', height: 78, alignSelf: 'flex-start' },
  { width: '50%', height: 56, alignSelf: 'flex-end' },
] as const

export function ChatSkeleton() {
  return (
    <Box style={styles.list}>
      {BUBBLES.map((bubble, index) => (
        <Skeleton key={index} {...bubble} borderRadius={RADIUS_PX['2xl']} />
      ))}
    </Box>
  )
}

/**
 * Pushes the bubbles to the bottom, where the inverted list will begin with the latest messages.
 */
const styles = createStyles({
  list: { flex: 1, justifyContent: 'flex-end', gap: SPACES[8], padding: SPACES[16] },
})
