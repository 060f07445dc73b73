type Follower = (failure: unknown) => void

const followers = new Set<Follower>()

/** Hears of every failed call, whichever client made it. Returns how to stop. */
export const followFailedCalls = (follower: Follower) => {
  followers.add(follower)
  return () => void followers.delete(follower)
}

export const announceFailedCall = (failure: unknown) => followers.forEach(follower => follower(failure))
