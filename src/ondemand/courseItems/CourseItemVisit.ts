/** What a course item's screen shows of its course. */
export type CourseItemVisit = {
  hostName: string
  hostImage: string
  /** Names the link back to the course. */
  courseTitle?: string
}
