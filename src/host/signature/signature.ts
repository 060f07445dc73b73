import type { HandwrittenSignature } from '@/api/records/signature'

/** A document is signed by hand or by name, never both. */
export type Signature = { handwritten: HandwrittenSignature | null; name: string | null }

export const EMPTY_SIGNATURE: Signature = { handwritten: null, name: null }

export const isSignatureValid = ({ handwritten, name }: Signature) =>
  Boolean(name?.trim()) || Boolean(handwritten?.paths.length)

type SignaturePath = HandwrittenSignature['paths'][number]

/** The stroke as SVG path data. Also runs on the UI thread. */
export const generatePathSvgString = ({ points }: SignaturePath) => {
  'worklet'
  return points.map(({ x, y }, index) => `${index === 0 ? 'M' : 'L'}${x},${y}`).join(' ')
}

const DOT_RADIUS = 0.5

/** A tap leaves one point, perhaps more than once, of which nothing would be seen: it becomes a small dot. */
export const adjustSinglePointPath = (path: SignaturePath): SignaturePath => {
  const [point, ...others] = path.points
  if (!point || others.some(({ x, y }) => x !== point.x || y !== point.y)) return path

  const [left, right] = [point.x - DOT_RADIUS, point.x + DOT_RADIUS]
  const [top, bottom] = [point.y - DOT_RADIUS, point.y + DOT_RADIUS]
  return {
    points: [
      { x: left, y: top },
      { x: right, y: top },
      // The server knows dots with this point twice.
      { x: right, y: top },
      { x: right, y: bottom },
    ],
  }
}

/** The mark of those who can't draw, in the middle of a pad of that size. */
export const drawCross = (width: number, height: number): HandwrittenSignature => {
  const reach = height / 4
  const [left, right] = [width / 2 - reach, width / 2 + reach]
  const [top, bottom] = [height / 2 - reach, height / 2 + reach]
  return {
    paths: [
      {
        points: [
          { x: left, y: top },
          { x: right, y: bottom },
        ],
      },
      {
        points: [
          { x: right, y: top },
          { x: left, y: bottom },
        ],
      },
    ],
  }
}
