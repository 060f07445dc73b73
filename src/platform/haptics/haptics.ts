import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics'

/** Short taps that the member feels; a device that can't do them stays still. */
export const haptics = {
  impactLight: () => void impactAsync(ImpactFeedbackStyle.Light),
  notificationSuccess: () => void notificationAsync(NotificationFeedbackType.Success),
}
