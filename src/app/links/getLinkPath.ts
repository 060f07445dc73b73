import { EntityType } from '@/api/enumerations/entities'

/** "s/12" and "m/7" are short for the checkout of a session and of a membership. */
export const getLinkPath = (path: string) => {
  const [, form, id] = /^([ms])\/(\d+)(?:[/?#]|$)/.exec(path) ?? []
  if (!Number(id)) return undefined
  return `checkout/${form === 'm' ? EntityType.MEMBERSHIP : EntityType.SESSION}/${id}`
}
