import type { StoreReview } from './types'

/** A page comes from no store, so nobody asks. */
export const storeReview: StoreReview = { request: async () => undefined }
