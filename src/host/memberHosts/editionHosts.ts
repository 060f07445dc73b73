import type { Host } from '@/api/records/hosts'
import type { WhitelabelHost } from '@shared/whitelabel'

export type MemberHost = Host & {
  originalName?: string
  /** Whose customer record the host keeps. Some of the followed hosts don't say. */
  memberId?: number
}

/** In a branded or corporate app a host may go by another name than the server's. */
export const withDisplayName = (host: Host, configuredHosts: WhitelabelHost[] = []): MemberHost => ({
  ...host,
  name: host.franchiseName ?? configuredHosts.find(({ id }) => id === host.id)?.name ?? host.name,
  originalName: host.name,
})

/**
 * The followed hosts that the edition offers, in the order of following. A generic app has no hosts of
 * its own and offers whatever the member follows.
 */
export const selectFollowedHosts = (followed: MemberHost[], edition: MemberHost[], isGenericApp: boolean) =>
  isGenericApp
    ? followed
    : followed.flatMap(({ id }) => {
        const offered = edition.find(host => host.id === id)
        return offered ? [offered] : []
      })

/** Followed hosts come first, the others after them in the edition's order. */
export const joinHosts = (followed: MemberHost[], edition: MemberHost[]) => [
  ...followed,
  ...edition.filter(host => !followed.some(({ id }) => id === host.id)),
]
