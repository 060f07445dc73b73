/** A whole e-mail address. */
export const emailRegex = /^[^\s@<>()[\]\\,;:"]+@(?:[^\s@<>()[\]\\,;:".]+\.)+[^\s@<>()[\]\\,;:".]{2,}$/

/** A phone number as `PhoneInputField` reports it. */
export const phoneRegex = /^\+\d{7,15}$/

/** A count or an amount of money, with a decimal point or comma; "1,000" could be one or a thousand. */
export const numberRegex = /^(0|[1-9]\d*)(\.\d+|,\d{1,2})?$/
export const numberWithLeadingZerosRegex = /^\d+(\.\d+|,\d{1,2})?$/
