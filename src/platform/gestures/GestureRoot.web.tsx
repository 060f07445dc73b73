/** In a browser gestures need nothing above them. */
export { View as GestureRoot } from 'react-native'
