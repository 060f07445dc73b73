/** Longer than every word of our paths: such a piece is a token. */
const TOKEN = /[^/]{40,}/g

/** An address as reports may hold it: without its query, which can name a person, and without tokens. */
export const toReportedAddress = (address: string) => address.replace(/[?#].*$/, '').replace(TOKEN, '…')
