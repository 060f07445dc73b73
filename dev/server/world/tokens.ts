import type { Member } from './people'

const REFRESH_TOKEN_SECONDS = 60 * 24 * 3600

/**
 * Tokens carry their member and their end in plain sight, so a member stays signed in when the server
 * starts anew. That is all the safety a demo on this machine needs.
 */
export class Tokens {
  accessTokenSeconds = 3600
  areRenewalsRefused = false
  private serial = 0

  constructor(
    private readonly members: Member[],
    private readonly now: () => Date,
  ) {}

  issue(member: Member) {
    const accessTokenExpiresAt = this.expiry(this.accessTokenSeconds)
    const refreshTokenExpiresAt = this.expiry(REFRESH_TOKEN_SECONDS)
    return {
      accessToken: this.write('access', member, accessTokenExpiresAt),
      refreshToken: this.write('refresh', member, refreshTokenExpiresAt),
      accessTokenExpiresAt: accessTokenExpiresAt.toISOString(),
      refreshTokenExpiresAt: refreshTokenExpiresAt.toISOString(),
    }
  }

  memberOf(accessToken: string) {
    return this.read('access', accessToken)
  }

  memberToRenew(refreshToken: string) {
    return this.areRenewalsRefused ? undefined : this.read('refresh', refreshToken)
  }

  private expiry(seconds: number) {
    return new Date(this.now().getTime() + seconds * 1000)
  }

  private write(kind: string, member: Member, expiresAt: Date) {
    this.serial += 1
    return [kind, member.id, expiresAt.getTime(), this.serial].join('.')
  }

  private read(kind: string, token: string) {
    const [actualKind, id, expiresAt] = token.split('.')
    if (actualKind !== kind || Number(expiresAt) <= this.now().getTime()) return undefined
    return this.members.find(member => member.id === Number(id))
  }
}
