export const prefetchImage = async (url: string): Promise<void> => {
  // Loading the picture fills the browser's own cache.
  const picture = globalThis.document?.createElement('img')
  if (picture) picture.src = url
}
