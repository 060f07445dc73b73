/*
 * Maps each account to a keyed row whose content is a function of the text colour, so the list
 * showing it picks the colour at render.
 */
import type { MemberChild } from '@/api/records/children'

import { PersonItem } from './PersonItem'

/** The rows of a choice between accounts. */
export const getPersonItems = ({ persons }: { persons: readonly MemberChild[] }) =>
  persons.map(({ id, firstName, lastName, pictureUrl }) => ({
    key: id,
    content: (textColor: string) => (
      <PersonItem firstName={firstName} lastName={lastName} pictureUrl={pictureUrl} textColor={textColor} />
    ),
  }))
