import { useEffect, useState } from 'react'

/** False for one frame after `isWanted` has become true: what is rendered before appears before. */
export const useIsAfterFrame = (isWanted: boolean) => {
  const [isDue, setIsDue] = useState(false)

  useEffect(() => {
    if (!isWanted) return
    let timer: ReturnType<typeof setTimeout> | undefined
    // The callback runs before the frame is painted, the timer after that.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setIsDue(true))
    })
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(timer)
      setIsDue(false)
    }
  }, [isWanted])

  return isWanted && isDue
}
