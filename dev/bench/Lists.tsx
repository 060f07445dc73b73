/*
 * Sets five thousand made-up sessions before one of two lists, so that the app's cards can be
 * measured against plain texts. Both lists read the same array and give their rows the same
 * height. The query string decides which one is drawn, and the root component is registered last.
 */
import { registerRootComponent } from 'expo'
import { FlatList as BareList, Text, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { splash } from '@/platform/splash/splash'
import { EventCard } from '@/bookings/eventCard/EventCard'
import { DEFAULT_EVENT_CARD_HEIGHT } from '@/bookings/eventCard/eventCardProps'
import { FlatList } from '@ui/lists/FlatList'

splash.hide()

const sessions = Array.from({ length: 5000 }, (_, index) => ({
  id: String(index),
  title: `Session ${index}`,
  subTitle: '12 spots left',
  location: 'Studio One, Harbour Street 7',
  teachers: [{ id: index, firstName: 'Ada', lastName: 'Berg', name: 'Ada Berg' }],
  dateTimeProps: { hasFixedLayout: true as const, line1: '18:00', line2: '19:00', showIntervalLine: true },
  ctaButton: { label: 'Book now', onPress: () => undefined },
}))
type Session = (typeof sessions)[number]

/**
 * These texts double as React keys in the bare row, so within one session no two may be alike.
 */
const getTexts = ({ title, subTitle, location, dateTimeProps: { line1, line2 }, ctaButton }: Session) => [
  title,
  subTitle,
  line1,
  line2,
  location,
  ctaButton.label,
]

/** The app's list of session cards, or with `?bare` React Native's own list with the same texts. */
function Lists() {
  // The whole query must match: "?bare=1" gives the app's list. This is the browser's location,
  // not a session's.
  if (location.search === '?bare') {
    return (
      <BareList
        data={sessions}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={{ height: DEFAULT_EVENT_CARD_HEIGHT }}>
            {getTexts(item).map(text => (
              <Text key={text}>{text}</Text>
            ))}
          </View>
        )}
      />
    )
  }
  return (
    <SafeAreaProvider>
      <FlatList
        data={sessions}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <EventCard {...item} height={DEFAULT_EVENT_CARD_HEIGHT} />}
      />
    </SafeAreaProvider>
  )
}

registerRootComponent(Lists)
