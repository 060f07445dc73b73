/** The id of the choices "any staff" and "any location". */
export const RANDOMLY_SELECTED_VENUE_OR_STAFF_ID = -1
