/** A page of a list that goes on after the item with the cursor's id; no cursor means that it has ended. */
export const cutAfter = <Item extends { id: number }>(
  items: Item[],
  cursorId: number | undefined,
  pageSize: number,
) => {
  const start = cursorId === undefined ? 0 : items.findIndex(({ id }) => id === cursorId) + 1
  const page = items.slice(start, start + pageSize)
  const hasMore = start + page.length < items.length
  return { page, nextCursorId: hasMore ? page.at(-1)?.id : undefined }
}
