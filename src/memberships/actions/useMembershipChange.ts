import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'

import type { Fetcher } from '@/api/core/request'
import { toQueryKey } from '@/api/queries/queryKey'
import {
  QUERY_HOST_MEMBERSHIPS,
  QUERY_MEMBER_BOUGHT_MEMBERSHIP,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import type { BoughtMembership } from '@/api/records/memberships'
import { useHostContext } from '@/host/context/HostContext'
import { useToast } from '@ui/toast/toastContext'

type StackHistory = { navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'> }

/** Forgets the screens that led to the current one: going back then leaves their whole stack. */
const removeNavigatorHistory = ({ navigation }: StackHistory) =>
  navigation.dispatch(state => CommonActions.reset({ ...state, routes: state.routes.slice(-1), index: 0 }))

/**
 * The change that a flow of screens was for. Once it's sent, nobody goes back into the flow. Once it's done, the
 * membership is shown as it is `afterwards`, also while it can't be read again.
 */
export const useMembershipChange = <Change extends { boughtMembershipId: number }>(
  operation: (change: Change) => Fetcher<unknown>,
  failureText: string,
  afterwards?: Partial<BoughtMembership>,
) => {
  const navigation = useNavigation()
  const { hostId } = useHostContext()
  const queryClient = useQueryClient()
  const invalidateQueries = useInvalidateQueries()
  const { showError } = useToast()

  const { mutate, isLoading, isSuccess } = useSingleMutation(operation, {
    onSuccess: (_, { boughtMembershipId }) => {
      queryClient.setQueryData<BoughtMembership>(
        toQueryKey([QUERY_MEMBER_BOUGHT_MEMBERSHIP, boughtMembershipId]),
        record => record && { ...record, ...afterwards },
      )
    },
    // Refused or not, the records know best.
    onSettled: () =>
      void invalidateQueries(
        [QUERY_MEMBER_BOUGHT_MEMBERSHIPS],
        [QUERY_MEMBER_BOUGHT_MEMBERSHIP],
        // The cards of the plans tell what the member holds of them.
        [QUERY_HOST_MEMBERSHIPS, hostId],
      ),
    onError: () => showError(failureText),
  })

  // Android's back button too: who left would not learn how it ended.
  usePreventRemove(isLoading, () => undefined)

  return {
    isLoading,
    isSuccess,
    send: (change: Change) => {
      removeNavigatorHistory({ navigation })
      mutate(change)
    },
    close: () => {
      // The second of two quick presses would leave the membership's page as well.
      if (navigation.isFocused()) navigation.getParent()?.goBack()
    },
  }
}
