/*
 * Shows the push notification switches once the device has granted permission, and otherwise a
 * prompt to grant it. Topics reads the settings and draws one switch for everything, with the
 * supported topics below it. A change computes the complete new settings with switchAll or
 * switchTopic for the cache, while the server is sent only what was switched.
 */
import { useTranslation } from 'react-i18next'

import { usePushSettings } from '@/account/accountReads'
import { MobileV3SettingsPushNotificationsTopicDtoTopic as Topic } from '@/api/enumerations/generated'
import {
  updateSettingsPushNotificationsAll,
  updateSettingsPushNotificationsTopic,
} from '@/api/operations/settings'
import { QUERY_SETTINGS_PUSH_NOTIFICATIONS } from '@/api/queries/queryKeys'
import { Loaded } from '@/components/states/Loaded'
import { usePushNotificationContext } from '@/permissions/PushNotificationContext'
import { permissions } from '@/platform/permissions/permissions'
import { Button } from '@ui/buttons/Button'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { ListItemLineSeparator } from '@ui/lists/ListItemLineSeparator'
import { ExpandingView } from '@ui/primitives/ExpandingView'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { TableViewSkeleton } from '@ui/tables/TableViewSkeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { getSupportedTopics, switchAll, switchTopic } from './pushTopics'
import { SwitchRow } from './SwitchRow'
import { useSettingsChange } from './useSettingsChange'

/**
 * Being a Record over Topic, this has to name a text for each member of the enumeration, or it
 * won't compile. The description's key is made by adding ".description" to the one here.
 */
const TOPIC_KEYS: Record<Topic, string> = {
  [Topic.INBOX_NEW_MESSAGE]: 'pushNotifications.topic.inboxNewMessage',
  [Topic.CUSTOMER_REVIEW_REQUEST]: 'pushNotifications.topic.customerReviewRequest',
  [Topic.SPOTFILLER_OFFER]: 'pushNotifications.topic.spotfillerOffer',
}

/** What the member wants to be told about, once the device lets the app tell anything. */
export function PushNotifications() {
  const { permissionStatus } = usePushNotificationContext()

  // As long as the permission status is unknown, neither the switches nor the prompt appears, so
  // the prompt doesn't flash up for members who have granted it.
  return (
    <ScrolledScreenContent style={styles.page}>
      <VStack padding={SPACES[24]} gap={SPACES[16]}>
        {permissionStatus === 'granted' ? <Topics /> : permissionStatus && <MissingPermission />}
      </VStack>
    </ScrolledScreenContent>
  )
}

function MissingPermission() {
  const { t } = useTranslation()
  const { permissionStatus, checkPermissionStatus, requestPermission } = usePushNotificationContext()
  const isBlocked = permissionStatus === 'blocked'

  const enable = async () => {
    // The status is asked for again on the press, since it may have changed in the device's
    // settings after the last render. A blocked permission can only be given there, so the
    // settings are opened; otherwise the permission is requested directly.
    const status = await checkPermissionStatus()
    await (status === 'blocked' ? permissions.openSettings() : requestPermission())
  }

  return (
    <>
      <Text textAlign="center">
        {isBlocked ? t('push-notifications.permission-blocked') : t('push-notifications.permission-denied')}
      </Text>
      <Button onPress={() => void enable()}>
        {isBlocked ? t('push-notifications.settings') : t('push-notifications.enable')}
      </Button>
    </>
  )
}

function Topics() {
  const { t } = useTranslation()
  const settings = usePushSettings()
  // Both changes work on the same query key. They therefore update the same cache entry, and
  // useSettingsChange counts them together, so reading again waits for the last of them, whichever
  // kind it is.
  const changeAll = useSettingsChange(QUERY_SETTINGS_PUSH_NOTIFICATIONS, updateSettingsPushNotificationsAll)
  const changeTopic = useSettingsChange(
    QUERY_SETTINGS_PUSH_NOTIFICATIONS,
    updateSettingsPushNotificationsTopic,
  )

  // When everything is switched off the topics collapse, and the first row becomes the bottom one
  // as well. The last topic is found by its index among the supported topics, so an unsupported
  // one at the end doesn't leave the block without a bottom row. Each handler passes the whole
  // expected settings first and the small request second.
  return (
    <Loaded query={settings} skeleton={<TableViewSkeleton />}>
      {shown => (
        <VStack>
          <SwitchRow
            isTop
            isBottom={!shown.isAllEnabled}
            text={t('push-notifications.topicType.all')}
            value={shown.isAllEnabled}
            onValueChange={isEnabled => void changeAll(switchAll(shown, isEnabled), { isEnabled })}
          />
          <ExpandingView visible={shown.isAllEnabled}>
            {getSupportedTopics(shown).map(({ topic, isEnabled: isOn }, index, topics) => (
              <VStack key={topic}>
                <ListItemLineSeparator />
                <SwitchRow
                  isBottom={index === topics.length - 1}
                  text={t(TOPIC_KEYS[topic])}
                  descriptionText={t(`${TOPIC_KEYS[topic]}.description`)}
                  value={isOn}
                  onValueChange={isEnabled =>
                    void changeTopic(switchTopic(shown, topic, isEnabled), { topic, isEnabled })
                  }
                />
              </VStack>
            ))}
          </ExpandingView>
        </VStack>
      )}
    </Loaded>
  )
}

const styles = createStyles({ page: { backgroundColor: COLORS.gray[100] } })
