/**
 * For whatever acts as soon as a finger comes down: a finger that goes on to scroll has moved by then, and does
 * nothing. A quicker tap acts when it ends. Browsers wait by themselves.
 */
export const pressInDelay = { unstable_pressDelay: 80 }
