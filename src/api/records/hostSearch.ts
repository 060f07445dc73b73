export type HostSearchResult = {
  id: number
  name: string
  profileImage?: string | null
  location?: {
    address?: string | null
    city?: string | null
    /** A place name, for hosts without address or city. */
    location?: string | null
    /** Kilometres from the position searched for. */
    distance?: number | null
  } | null
}
