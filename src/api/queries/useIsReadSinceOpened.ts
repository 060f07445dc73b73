import { useState } from 'react'

/** Whether the record has come since this component appeared. A refresh that failed meanwhile has brought nothing. */
export const useIsReadSinceOpened = ({ dataUpdatedAt }: { dataUpdatedAt: number }) => {
  const [openedAt] = useState(Date.now)
  return dataUpdatedAt >= openedAt
}
