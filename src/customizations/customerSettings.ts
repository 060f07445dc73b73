/*
 * Collects the ids and addresses that tie customer-specific behaviour to a build. Each value comes
 * from `startValues` first and from the bundled environment otherwise. They are read once, when
 * the module loads, so start values must be in place before the first import.
 */
import { startValues } from '@shared/startValues'

/**
 * Empty text must become undefined, because `Number('')` is 0 and would pass for an id; '71'
 * becomes 71. As `??` skips only null and undefined, an empty start value still wins over the
 * environment and leaves the id unset.
 */
const toId = (text: string | undefined) => (text ? Number(text) : undefined)

// Customer data of the build. An absent id matches nothing.
// The bundler replaces only expressions written out like these.
export const customerSettings = {
  tindrelHostId: toId(startValues.TINDREL_HOST_ID ?? process.env.EXPO_PUBLIC_TINDREL_HOST_ID),
  marvishHostId: toId(startValues.MARVISH_HOST_ID ?? process.env.EXPO_PUBLIC_MARVISH_HOST_ID),
  ombrelClubHostId: toId(startValues.OMBREL_CLUB_HOST_ID ?? process.env.EXPO_PUBLIC_OMBREL_CLUB_HOST_ID),
  ombrelClubFaqUrl: startValues.OMBREL_CLUB_FAQ_URL ?? process.env.EXPO_PUBLIC_OMBREL_CLUB_FAQ_URL,
  corvaneHostId: toId(startValues.CORVANE_HOST_ID ?? process.env.EXPO_PUBLIC_CORVANE_HOST_ID),
  corvaneReservationUrl:
    startValues.CORVANE_RESERVATION_URL ?? process.env.EXPO_PUBLIC_CORVANE_RESERVATION_URL,
  homeLocationDisabledHostId: toId(
    startValues.HOME_LOCATION_DISABLED_HOST_ID ?? process.env.EXPO_PUBLIC_HOME_LOCATION_DISABLED_HOST_ID,
  ),
  halvornCorporateId: toId(startValues.HALVORN_CORPORATE_ID ?? process.env.EXPO_PUBLIC_HALVORN_CORPORATE_ID),
  halvornArizonaHostId: toId(
    startValues.HALVORN_ARIZONA_HOST_ID ?? process.env.EXPO_PUBLIC_HALVORN_ARIZONA_HOST_ID,
  ),
  halvornCaliforniaHostId: toId(
    startValues.HALVORN_CALIFORNIA_HOST_ID ?? process.env.EXPO_PUBLIC_HALVORN_CALIFORNIA_HOST_ID,
  ),
  teacherTrainingHostId: toId(
    startValues.TEACHER_TRAINING_HOST_ID ?? process.env.EXPO_PUBLIC_TEACHER_TRAINING_HOST_ID,
  ),
  videoOnDemandHostId: toId(
    startValues.VIDEO_ON_DEMAND_HOST_ID ?? process.env.EXPO_PUBLIC_VIDEO_ON_DEMAND_HOST_ID,
  ),
  storeReviewAccount: startValues.STORE_REVIEW_ACCOUNT ?? process.env.EXPO_PUBLIC_STORE_REVIEW_ACCOUNT,
}
