/** A course's length: 45s, 2m 5s, 1h 0m 0s. */
export const formatDurationMinimal = (seconds: number) => {
  const wholeSeconds = Math.floor(seconds)
  const hours = Math.floor(wholeSeconds / 3600)
  const minutes = Math.floor((wholeSeconds % 3600) / 60)

  return [hours > 0 && `${hours}h`, (hours > 0 || minutes > 0) && `${minutes}m`, `${wholeSeconds % 60}s`]
    .filter(Boolean)
    .join(' ')
}
