import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native'

type StackHistory = { navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'> }

/** Forgets the screens that led to the current one: going back then leaves their whole stack. */
export const removeNavigatorHistory = ({ navigation }: StackHistory) =>
  navigation.dispatch(state => CommonActions.reset({ ...state, routes: state.routes.slice(-1), index: 0 }))
