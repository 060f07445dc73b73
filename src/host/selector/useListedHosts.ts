import { halvornHostsTransformation } from '@/customizations/halvornHosts'
import type { MemberHost } from '@/host/memberHosts/editionHosts'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import type { PictureSource } from '@ui/platform/pictureTypes'

export type ListedHost = MemberHost & { profilePictureOverride?: PictureSource }

/** A host as the member tapped it: the server knows some hosts under one id that go by several names. */
export type TappedHost = { hostId: number; hostName?: string; profileImage?: PictureSource }

export const toTappedHost = ({ id, name, profilePictureOverride }: ListedHost): TappedHost => ({
  hostId: id,
  hostName: name,
  profileImage: profilePictureOverride,
})

/** The hosts as lists show them, one of them possibly several times. */
export const useListedHosts = ({ followingHostsOnly = false } = {}) => {
  const { hosts, allowedFollowingHosts } = useMemberHosts()
  return halvornHostsTransformation<ListedHost>(followingHostsOnly ? allowedFollowingHosts : hosts)
}

export const getListedHostKey = ({ id, name }: ListedHost, position: number) => `${id}_${name}_${position}`
