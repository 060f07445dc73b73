/*
 * Fills the empty host row with a faint outline of a host beside a short text. Whether `onPress`
 * is given decides everything else: with it come the hint, the search icon and a pressable tile,
 * and without it only the statement that there are no hosts remains.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'

import { Pressable } from '@ui/buttons/Pressable'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { onPrimary } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

/** Stands in the row's place while there are no hosts; it leads to the search where there is one. */
export function HostSelectorEmptyComponent({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation()

  // Built once and shared by both wrappers below, so the tile looks alike whether or not it can be
  // pressed. The ghost is decoration and is hidden from screen readers.
  const content = (
    <>
      <View style={styles.ghost} aria-hidden>
        <View style={styles.ghostAvatar} />
        <View style={styles.ghostName} />
      </View>
      <View style={styles.texts}>
        <Text variant="subhead">{t('No hosts yet')}</Text>
        {onPress && (
          <Text variant="caption1" color={COLORS.blacks[100]} numberOfLines={2}>
            {t('Find businesses to book with!')}
          </Text>
        )}
      </View>
      {onPress && (
        <View style={styles.search}>
          <Icon name={PlavernIcon.SearchOutline_20} color={onPrimary} />
        </View>
      )}
    </>
  )

  // Without a handler the tile is a plain view, so it neither reacts to touch nor presents itself
  // as a button.
  if (!onPress) return <View style={styles.tile}>{content}</View>
  return (
    <Pressable namedByContent onPress={onPress} style={styles.tile}>
      {content}
    </Pressable>
  )
}

/**
 * The ghost mimics a host of the row: a circle of 44 above a bar of 36 by 8. The texts take the
 * width left over, which keeps the search icon at the far end.
 */
const styles = createStyles({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACES[16],
    padding: SPACES[16],
    borderRadius: RADIUS_PX['2xl'],
    backgroundColor: COLORS.neutralAlpha[500],
  },
  ghost: { alignItems: 'center', gap: SPACES[6], opacity: 0.6 },
  ghostAvatar: { width: 44, height: 44, borderRadius: RADIUS_PX.full, backgroundColor: COLORS.gray[300] },
  ghostName: { width: 36, height: 8, borderRadius: RADIUS_PX.full, backgroundColor: COLORS.gray[300] },
  texts: { flex: 1, gap: SPACES[2] },
  search: {
    width: SPACES[44],
    height: SPACES[44],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS_PX.xl,
    backgroundColor: COLORS.primary[500],
  },
})
