import { CommonActions } from '@react-navigation/native'
import { useEffect } from 'react'

import { onceMemberIsFree } from '@/api/auth/memberHold'
import { navigationRef } from '@/navigation/navigationRef'
import { links } from '@/platform/links/links'

import { readLink } from './linking'

const openLink = (link: string) => {
  const route = readLink(link)
  // Signed out there is no checkout, signed in no password to reset: such a link is forgotten.
  if (route && navigationRef.getRootState()?.routeNames.includes(route.name))
    navigationRef.dispatch(CommonActions.navigate(route.name, route.params))
}

export const useLinksWhileRunning = () =>
  useEffect(() => links.subscribe(link => onceMemberIsFree(() => openLink(link))), [])
