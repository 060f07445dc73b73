/**
 * For what decides what is bought. Who comes back from a bank's page, or from a lost connection, finds the checkout
 * as they left it: a new record could already hold the booking that is being paid for, and after a lost answer the
 * second press must be the same purchase.
 */
export const STEADY_READ = { refetchOnWindowFocus: false, refetchOnReconnect: false }
