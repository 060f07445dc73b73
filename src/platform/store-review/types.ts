export type StoreReview = {
  /** Lets the store ask for a review of the app. Whether it really does is the store's decision. */
  request: () => Promise<void>
}
