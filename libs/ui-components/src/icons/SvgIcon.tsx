import { svgIconDrawings, type SvgIconDrawingProps } from './svgIcons'

export interface SvgIconProps extends SvgIconDrawingProps {
  name: string
}

export function SvgIcon({ name, ...props }: SvgIconProps) {
  const Drawing = svgIconDrawings[name]
  return Drawing ? <Drawing {...props} /> : null
}
