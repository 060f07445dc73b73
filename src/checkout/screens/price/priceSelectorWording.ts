/** What an amount is: the price of a booking, or what a gift card is worth. */
export const PriceSelectorWording = { PRICE: 'price', VALUE: 'value' } as const
export type PriceSelectorWording = (typeof PriceSelectorWording)[keyof typeof PriceSelectorWording]
