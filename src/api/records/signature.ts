export type SignaturePoint = { x: number; y: number }

/** A signature drawn on the pad: one path for each stroke, its points in pad coordinates. */
export type HandwrittenSignature = {
  paths: { points: SignaturePoint[] }[]
}
