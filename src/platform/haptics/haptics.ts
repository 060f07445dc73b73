import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics'

/** Short taps that the member feels; a device that can't do them stays still. */
export const haptics = {
  selection: () => void selectionAsync(),
  impactLight: () => void impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => void impactAsync(ImpactFeedbackStyle.Medium),
  notificationSuccess: () => void notificationAsync(NotificationFeedbackType.Success),
  notificationError: () => void notificationAsync(NotificationFeedbackType.Error),
}
