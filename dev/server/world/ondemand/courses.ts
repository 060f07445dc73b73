/*
 * Turns stored courses into the records that the app receives, as seen by one member. `toCourse`
 * extends the summary with the contents and with the decision whether the member may open them.
 * That decision rests on the price, the member's rentals and, for included courses, an on-demand
 * membership.
 */
import { ContentStatus } from '@/api/enumerations/wire'
import type { Course, CourseSummary } from '@/api/records/ondemand'

import { found } from '../../http/refusal'
import type { Member } from '../people'
import type { World } from '../world'
import type { StoredCourse } from './createCourses'
import { findOndemandMembership } from './videos'

const rentalOf = (world: World, member: Member, courseId: number) =>
  world.courseRentals.find(rental => rental.memberId === member.memberId && rental.courseId === courseId)

/**
 * A video without a file or a missing length counts as 0 seconds. PDFs and quizzes add nothing.
 */
const durationOf = ({ videos, audios }: StoredCourse) =>
  [
    ...videos.map(({ videoFile }) => videoFile?.durationInSeconds),
    ...audios.map(audio => audio.durationInSeconds),
  ].reduce<number>((sum, seconds) => sum + (seconds ?? 0), 0)

/**
 * The status speaks of rentals alone: a course that is free or opened by a membership still has
 * null here.
 */
export const toCourseSummary = (world: World, member: Member, course: StoredCourse): CourseSummary => ({
  id: course.id,
  title: course.title,
  previewImage: course.image,
  durationInSeconds: durationOf(course),
  status: rentalOf(world, member, course.id) ? ContentStatus.PURCHASED : null,
  videoCount: course.videos.length,
  audioCount: course.audios.length,
  pdfCount: course.pdfs.length,
  quizzesCount: course.quizzes.length,
  chapterCount: course.chapters.length,
})

export const toCourse = (world: World, member: Member, course: StoredCourse): Course => {
  const host = found(
    world.hosts.find(({ id }) => id === course.hostId),
    'Host',
  )
  // The membership is looked up for included courses only, so an on-demand subscription doesn't
  // open the others.
  const membership = course.isIncluded ? findOndemandMembership(world, member, course.hostId) : undefined
  // One of three is enough to open the course: a price of 0, a membership or a rental.
  // `initialBoughtMembership` is filled only where a membership was found, so a rental alone
  // leaves it at null. Stored quizzes have no thumbnail, so null is added for the app.
  return {
    ...toCourseSummary(world, member, course),
    description: course.about,
    price: course.price,
    host: {
      name: host.name,
      profileImage: host.profileImage,
      ondemandSettings: { disableCourseDripping: host.ondemandSettings?.disableCourseDripping ?? false },
    },
    auth: {
      isAuthorized:
        course.price === 0 || membership !== undefined || rentalOf(world, member, course.id) !== undefined,
      initialBoughtMembership: membership?.startDate ? { startDate: membership.startDate } : null,
    },
    contentDripSpaceMinutes: course.contentDripSpaceMinutes,
    contentDripAfterMinutes: course.contentDripAfterMinutes,
    chapters: course.chapters,
    videos: course.videos,
    audios: course.audios,
    pdfs: course.pdfs,
    quizzes: course.quizzes.map(quiz => ({ ...quiz, thumbnailLink: null })),
  }
}
