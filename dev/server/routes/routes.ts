/*
 * Gathers the route lists of the sibling modules into one flat array, so that whatever serves them
 * needs a single import. No route is defined or changed here.
 */
import type { Route } from '../http/routes'
import { accountRoutes } from './account'
import { appointmentBoardRoutes } from './appointmentBoards'
import { appointmentRoutes } from './appointments'
import { boughtMembershipRoutes } from './boughtMemberships'
import { cardRoutes } from './cards'
import { creditRoutes } from './credits'
import { eventRoutes } from './events'
import { familyRoutes } from './family'
import { hostExtraRoutes } from './hostExtras'
import { hostRoutes } from './hosts'
import { membershipRoutes } from './memberships'
import { ondemandRoutes } from './ondemand'
import { outsideRoutes } from './outside'
import { paymentRoutes } from './payments'
import { sessionRoutes } from './sessions'
import { settingsRoutes } from './settings'
import { shopRoutes } from './shop'
import { signInRoutes } from './signIn'
import { signUpRoutes } from './signUp'
import { socialRoutes } from './social'
import { workoutRoutes } from './workouts'

/**
 * Spreading keeps the order of the modules and of the routes within them. A new module has to be
 * both imported and spread here before its routes are part of the list. The Route[] annotation
 * makes the compiler check each spread list against the shared type.
 */
export const routes: Route[] = [
  ...signInRoutes,
  ...signUpRoutes,
  ...accountRoutes,
  ...settingsRoutes,
  ...familyRoutes,
  ...hostRoutes,
  ...hostExtraRoutes,
  ...shopRoutes,
  ...sessionRoutes,
  ...eventRoutes,
  ...appointmentBoardRoutes,
  ...appointmentRoutes,
  ...membershipRoutes,
  ...boughtMembershipRoutes,
  ...creditRoutes,
  ...paymentRoutes,
  ...cardRoutes,
  ...ondemandRoutes,
  ...workoutRoutes,
  ...socialRoutes,
  ...outsideRoutes,
]
