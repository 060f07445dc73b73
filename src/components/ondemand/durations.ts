/** A course's length: 45s, 2m 5s, 1h. */
export const formatDurationMinimal = (seconds: number) => {
  const wholeSeconds = Math.floor(seconds)
  const hours = Math.floor(wholeSeconds / 3600)
  const minutes = Math.floor((wholeSeconds % 3600) / 60)

  const parts = [hours && `${hours}h`, minutes && `${minutes}m`, wholeSeconds % 60 && `${wholeSeconds % 60}s`]
  return parts.filter(Boolean).join(' ') || '0s'
}

const twoDigits = (count: number) => String(count).padStart(2, '0')

/** A video's length as players write it: 01:15, with hours 01:02:05. */
export const formatVideoTimestamp = (seconds: number) => {
  const hours = Math.floor(seconds / 3600)
  const clock = [Math.floor((seconds % 3600) / 60), seconds % 60]
  return (hours > 0 ? [hours, ...clock] : clock).map(twoDigits).join(':')
}
