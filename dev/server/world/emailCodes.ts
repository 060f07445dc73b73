/** No mail leaves this machine: every mailed code is this one. */
export const EMAIL_CODE = '12345'
