import JsBarcode from 'jsbarcode'
import Svg, { Path } from 'react-native-svg'

import { COLORS } from '@ui/theme/colors'

interface BarcodeProps {
  value: string
  maxWidth: number
}

const HEIGHT = 100
const WIDEST_MODULE = 3

/** The bars of a Code 128, one character for each module: 1 is black. Nothing for a text that it can't hold. */
const encode = (value: string) => {
  const drawing: { encodings?: { data: string }[] } = {}
  // Without a callback for it an unfit text is thrown.
  JsBarcode(drawing, value, { format: 'CODE128', valid: () => undefined })
  return drawing.encodings?.map(({ data }) => data).join('')
}

export function Barcode({ value, maxWidth }: BarcodeProps) {
  const modules = encode(value)
  if (!modules) return null

  const bars = [...modules.matchAll(/1+/g)].map(
    bar => `M${bar.index} 0h${bar[0].length}v1h-${bar[0].length}z`,
  )
  return (
    <Svg
      width={Math.min(modules.length * WIDEST_MODULE, maxWidth)}
      height={HEIGHT}
      viewBox={`0 0 ${modules.length} 1`}
      preserveAspectRatio="none"
    >
      <Path d={bars.join('')} fill={COLORS.black} />
    </Svg>
  )
}
