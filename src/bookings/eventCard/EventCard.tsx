/*
 * Draws one event as a card: a head with picture and names, a middle row with the time on the left
 * and teachers and place on the right, and at the foot a button if one is given. The props are
 * split here and handed to the parts, which hold no state of the card's own. Whether ctaButton is
 * there decides more than the foot: it also changes the card's role, which element a screen reader
 * can open, and the line under the middle row.
 */
import { View } from 'react-native'

import { AvatarBadge } from '@ui/badges/AvatarBadge'
import { Pressable } from '@ui/buttons/Pressable'
import { Card } from '@ui/cards/Card'
import { Circle } from '@ui/images/Circle'
import { createStyles } from '@ui/styles/createStyles'
import { fromPxValue } from '@ui/styles/px'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { EventCardAction } from './EventCardAction'
import { EventCardDateTime } from './EventCardDateTime'
import { EventCardLocation } from './EventCardLocation'
import { EventCardPicture } from './EventCardPicture'
import type { EventCardProps } from './eventCardProps'
import { getEventCardWidth } from './getEventCardWidth'

/** Anything that happens at a time: a session, a booking, an appointment, a workout. */
export function EventCard({
  eventImageUri,
  hostImageUri,
  dateTimeProps,
  teachers = [],
  location,
  isOnline,
  members,
  ctaButton,
  onCardPress,
  onCardPressIn,
  horizontal,
  width,
  height,
  withShadow,
  ...names
}: EventCardProps) {
  // Built once, because the same content goes into either a Pressable or a plain View below. The
  // rest object names also carries id and type, which EventNames doesn't read.
  const head = (
    <>
      <EventCardPicture eventImageUri={eventImageUri} hostImageUri={hostImageUri} />
      <EventNames {...names} />
    </>
  )

  // Three cases: with a button and onCardPress, the card becomes a labelled group and its head a
  // pressable of its own; with a button alone, the head is a plain View; without a button, the
  // Card by itself takes the press. Spreading an undefined ctaButton adds no props, so role and
  // label are then left to Card.
  return (
    <Card
      onPress={onCardPress}
      onPressIn={onCardPressIn}
      {...(ctaButton && { holdsButtons: true, role: 'group', 'aria-label': names.title })}
      withShadow={withShadow}
      height={height}
      gap={SPACES[12]}
      {...getEventCardWidth({ width, horizontal })}
    >
      {/* Beside a button the card itself can't be one: its head opens it for screen readers and keyboards. */}
      {ctaButton && onCardPress ? (
        <Pressable namedByContent onPress={onCardPress} onPressIn={onCardPressIn} style={styles.head}>
          {head}
        </Pressable>
      ) : (
        <View style={styles.head}>{head}</View>
      )}
      <View style={[styles.middle, ctaButton && styles.ruled]}>
        <EventCardDateTime {...dateTimeProps} />
        <View style={styles.place}>
          {teachers.length > 0 && <AvatarBadge data={teachers} />}
          <EventCardLocation isOnline={isOnline} location={location} />
        </View>
      </View>
      {ctaButton && <EventCardAction button={ctaButton} members={members} />}
    </Card>
  )
}

type EventNamesProps = Pick<
  EventCardProps,
  'title' | 'subTitle' | 'subTitleBulletColor' | 'customLabel' | 'customLabelColor' | 'badge'
>

/**
 * The double negation matters for the optional texts: an empty string would otherwise be rendered
 * itself, and React Native refuses a bare string outside Text.
 */
function EventNames({
  title,
  subTitle,
  subTitleBulletColor,
  customLabel,
  customLabelColor = COLORS.primary[500],
  badge,
}: EventNamesProps) {
  // A fragment, so that the names and the badge become direct children of the head's row: the
  // names take the free width and the badge stands after them.
  return (
    <>
      <View style={styles.names}>
        {!!customLabel && (
          <Text variant="caption2Caps" color={customLabelColor} numberOfLines={1}>
            {customLabel}
          </Text>
        )}
        <Text variant="headline" numberOfLines={2}>
          {title}
        </Text>
        {!!subTitle && <SubTitle bulletColor={subTitleBulletColor}>{subTitle}</SubTitle>}
      </View>
      {badge && (
        <Text
          variant="caption1"
          bold
          color={badge.type === 'success' ? COLORS.success[500] : COLORS.warning[500]}
        >
          {badge.text}
        </Text>
      )}
    </>
  )
}

function SubTitle({ children, bulletColor }: { children: string; bulletColor?: string }) {
  // Text doesn't shrink in a React Native row by default. Without this style a long subtitle
  // beside the dot would run out of the row in place of being cut to one line.
  const text = (
    <Text variant="caption1" color={COLORS.blacks[100]} numberOfLines={1} style={styles.shrinking}>
      {children}
    </Text>
  )
  if (!bulletColor) return text
  return (
    <View style={styles.subTitle}>
      <Circle size={SPACES[8]} backgroundColor={bulletColor} />
      {text}
    </View>
  )
}

/**
 * The space has to become a number before it can be doubled.
 */
const LINE = 2 * fromPxValue(SPACES['0.5'])

const styles = createStyles({
  head: { flexDirection: 'row', gap: SPACES[12] },
  names: { flex: 1, justifyContent: 'center', gap: SPACES[2] },
  subTitle: { flexDirection: 'row', alignItems: 'center', gap: SPACES[4] },
  shrinking: { flexShrink: 1 },
  // Beside taller cards the button stays at the foot.
  middle: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-start' },
  // The line above the button: a view of its own for it would count in long lists.
  ruled: { paddingBottom: SPACES[12], borderBottomWidth: LINE, borderColor: COLORS.gray[200] },
  place: { flex: 1, gap: SPACES[10], paddingLeft: SPACES[8] },
})
