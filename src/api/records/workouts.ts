import type {
  MobileV3WorkoutTrackDtoColor,
  WorkoutScoringType,
  WorkoutScoringUnit,
} from '@/api/enumerations/generated'

/** A workout as a host's list shows it. */
export type WorkoutSummary = {
  id: number
  workoutName: string
  description: string
  image: string | null
  /** The day it is for. */
  date: string
  workoutTrack: { name: string; color: MobileV3WorkoutTrackDtoColor | null } | null
  componentsCount: number
  /** The member has scored it. */
  hasScoring: boolean
}

/** What the member records of an exercise: up to three values. "none": this value isn't recorded. */
export type WorkoutScorings = {
  primaryScoringType: WorkoutScoringType
  primaryScoringUnit: WorkoutScoringUnit | null
  secondaryScoringType: WorkoutScoringType
  secondaryScoringUnit: WorkoutScoringUnit | null
  tertiaryScoringType: WorkoutScoringType
  tertiaryScoringUnit: WorkoutScoringUnit | null
}

/** The exercise behind a component. The same one can be part of many workouts. */
export type WorkoutComponentItem = WorkoutScorings & {
  id: number
  name: string
  description: string
  attachments: {
    collectionVideo: { videoFile: { url: string | null } | null; image: string | null; title: string } | null
  }[]
}

export type WorkoutComponent = {
  id: number
  componentItem: WorkoutComponentItem
}

/** Values are kept as the member typed them, such as "3+5" for rounds and repetitions. */
export type WorkoutScoringComponent = {
  /** The id of the workout's component, not of the exercise behind it. */
  workoutComponentId: number
  primaryValue: string
  secondaryValue?: string | null
  tertiaryValue?: string | null
}

export type WorkoutScoring = {
  id: number
  note: string | null
  createdAt: string
  workoutScoringComponents: WorkoutScoringComponent[]
}

export type Workout = Omit<WorkoutSummary, 'componentsCount' | 'hasScoring'> & {
  compatibleSessionsCount: number
  components: WorkoutComponent[]
  workoutScoring: WorkoutScoring | null
}

/** A workout the member has completed. */
export type WorkoutScoringEntry = {
  /** The scoring's id. */
  id: number
  workoutId: number
  workoutName: string
  image: string | null
  date: string
}

/** An exercise the member has scored. */
export type ScoredComponentItem = { id: number; name: string }

type ScoredValues = {
  primaryValue: string
  secondaryValue: string | null
  tertiaryValue: string | null
  primaryScoringUnit: WorkoutScoringUnit | null
  secondaryScoringUnit: WorkoutScoringUnit | null
  tertiaryScoringUnit: WorkoutScoringUnit | null
}

export type ComponentScore = ScoredValues & {
  workoutId: number
  date: string
}

export type WorkoutLeaderboardEntry = ScoredValues & {
  memberId: number
  firstName: string
  lastName: string
  pictureUrl: string | null
}

export type ScoresChart = {
  /** At most one for each day. */
  items: { date: string; primaryValue: number; primaryScoringUnit: WorkoutScoringUnit | null }[]
}
