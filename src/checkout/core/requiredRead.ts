/** What has to be known before anybody pays: how far it is. */
export type RequiredRead = { isKnown: boolean; isFailed?: boolean }

type Query = { data: unknown; isLoadingError: boolean }

export const toRequiredRead = ({ data, isLoadingError }: Query, isAsked = true): RequiredRead => ({
  isKnown: !isAsked || data !== undefined,
  isFailed: isAsked && isLoadingError,
})
