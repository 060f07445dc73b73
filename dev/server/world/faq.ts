/**
 * Holds the questions and answers of the help list, in the order in which they are written. The
 * entry helper wraps each text once more, so it is read at answer.answer. The texts quote labels
 * such as "Payment methods" and have to change along with them.
 */
export type FaqEntry = { question: string; answer: { answer: string } }

const entry = (question: string, answer: string): FaqEntry => ({ question, answer: { answer } })

export const FAQ = [
  entry(
    'How do I cancel a booking?',
    'Open the booking from your home tab and choose "Cancel". Each business sets its own time limit for free cancellations; the app shows it before you confirm.',
  ),
  entry(
    'Where do I see my credits?',
    'Open a business and choose its memberships tab. Your memberships stand on top, with the credits that are left and the day they expire.',
  ),
  entry(
    'Why can I not book a class?',
    'It may be full, closed for booking, or only open to some memberships. The class page tells you which, and lets you join the waitlist where there is one.',
  ),
  entry(
    'How do I change my card?',
    'In your account, open "Payment methods" and add the new card. It replaces the old one for coming renewals.',
  ),
]
