const toCents = (amount: number) => Math.round(amount * 100)

/** To the cent: packs of 4.35 and 5.55 pay for 9.90. */
export const areCreditsEnough = (credits: number, price: number) => toCents(credits) >= toCents(price)
