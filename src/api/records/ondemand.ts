import type { ContentStatus, PriceTypes, QuizQuestionType } from '@/api/enumerations/wire'

import type { BillingAddress, PurchaseRequest, SentCard } from './payments'

/** Items unlock over time when either is set. */
export type ContentDrip = {
  contentDripSpaceMinutes: number | null
  contentDripAfterMinutes: number | null
}

/** A course as a host's list shows it. */
export type CourseSummary = {
  id: number
  title: string
  previewImage: string | null
  durationInSeconds: number | null
  status: ContentStatus | null
  videoCount?: number
  audioCount?: number
  pdfCount?: number
  quizzesCount?: number
  chapterCount?: number
}

export type CourseChapter = ContentDrip & {
  id: number
  title: string
  order: number
}

type CourseItemBase = {
  /** Unique within its kind. */
  id: number
  title: string
  /** The place in its chapter, or in a course without chapters, counted across the four kinds. */
  order: number
  chapterId: number | null
}

/** Minutes from the start of the member's access until the item unlocks. */
type DrippedItem = { contentDripMinutes: number | null }

export type CourseVideo = CourseItemBase &
  DrippedItem & {
    thumbnailLink: string | null
    /** Without an address it can't be played. */
    videoFile: { url: string | null; durationInSeconds: number | null } | null
  }

export type CourseAudio = CourseItemBase & DrippedItem & { durationInSeconds: number | null }

export type CoursePdf = CourseItemBase & DrippedItem & { thumbnailLink: string | null }

export type CourseQuizItem = CourseItemBase & {
  thumbnailLink: string | null
  questions: QuizQuestion[]
}

export type CourseItem = CourseVideo | CourseAudio | CoursePdf | CourseQuizItem

export type CourseVideoDetail = CourseVideo & {
  courseId: number
  description: string | null
  pdfAttachment: string | null
}

export type CourseAudioDetail = CourseAudio & {
  courseId: number
  description: string | null
  audioLink: string
}

export type CoursePdfDetail = CoursePdf & {
  description: string | null
  pdfLink: string
}

export type CourseAuth = {
  isAuthorized: boolean
  /** The membership that gives access. */
  initialBoughtMembership: { startDate: string } | null
}

export type Course = CourseSummary &
  ContentDrip & {
    description: string | null
    price: number
    host: {
      name: string
      profileImage: string
      /** With this setting all items are unlocked at once. */
      ondemandSettings: { disableCourseDripping: boolean } | null
    }
    auth?: CourseAuth | null
    chapters: CourseChapter[]
    videos: CourseVideo[]
    audios: CourseAudio[]
    pdfs: CoursePdf[]
    quizzes: CourseQuizItem[]
  }

export type QuizOption = { id: number; content: string; isCorrect: boolean }

export type QuizQuestion = {
  id: number
  quizId: number
  content: string
  type: QuizQuestionType
  options: QuizOption[]
}

export type CourseQuiz = {
  id: number
  courseId: number
  title: string
  description: string | null
  questions: QuizQuestion[]
}

/** One for each option chosen. */
export type QuizAnswer = {
  quizId: number
  questionId: number
  optionId: number
  memberId: number
}

/** A course item the member has watched or heard. */
export type CourseView = { courseVideoId?: number | null; courseAudioId?: number | null }

export type CourseRental = {
  course: { id: number } | null
  rentedAt: string
}

/** A video as the lists show it. */
export type CollectionVideoSummary = {
  id: number
  title: string
  createdAt: string
  durationInSeconds: number
  image: string | null
  status: ContentStatus | null
  host?: { id: number; name: string; profileImage: string }
}

export type CollectionVideo = CollectionVideoSummary & {
  host: { id: number; name: string; profileImage: string }
  description: string | null
  hasAccess: boolean
  /** The stream. Without one, `link` is the plain file. */
  hlsLink: string | null
  link: string | null
  pdfAttachment: string | null
  isFavorite: boolean
  collectionId: number
  collectionName: string
  priceType: PriceTypes
  price: number
  dynamicPriceMin: number
  dynamicPriceMax: number
}

export type VideoCollection = {
  id: number
  title: string
  totalVideoCount: number
  /** The collection's first videos, as many as were asked for. */
  data: CollectionVideoSummary[]
}

/** A free course is paid without a payment method. */
export type CoursePayRequest = PurchaseRequest & {
  priceInCurrency: number
  discountCode?: string
  stripeConnectedAccountId?: number
  billingAddress?: BillingAddress
  paymentMethod?: SentCard
}

type VideoPurchaseRequest = PurchaseRequest & {
  priceInCurrency: number
  userSelectedDynamicPriceInCurrency?: number
  discountCode?: string
}

export type PayVideoRequest = VideoPurchaseRequest & {
  stripeConnectedAccountId?: number
  billingAddress?: BillingAddress
  paymentMethod?: SentCard
}

export type PayVideoWithMembershipRequest = VideoPurchaseRequest & { boughtMembershipIds: number[] }
