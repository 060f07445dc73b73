import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'

export type PhotoSource = 'camera' | 'library'

/** The side, in pixels. */
const SIZE = 640

const pick = async (source: PhotoSource) => {
  const options = { allowsEditing: true, aspect: [1, 1] as [number, number] }
  if (source === 'library') return launchImageLibraryAsync(options)

  const { granted } = await requestCameraPermissionsAsync()
  if (!granted) throw new Error('The camera is not allowed')
  return launchCameraAsync(options)
}

/** Not every system lets the member cut the picture: then its middle counts. */
const toSquare = async ({ uri, width, height }: ImagePickerAsset) => {
  const side = Math.min(width, height)
  const picture = await ImageManipulator.manipulate(uri)
    .crop({ originX: (width - side) / 2, originY: (height - side) / 2, width: side, height: side })
    .resize({ width: SIZE, height: SIZE })
    .renderAsync()
  const { base64 } = await picture.saveAsync({ format: SaveFormat.JPEG, base64: true })
  return base64
}

export const photos = {
  /** A square picture as base64 text; nothing when the member has chosen none. */
  pickSquare: async (source: PhotoSource) => {
    const { assets } = await pick(source)
    return assets?.[0] && toSquare(assets[0])
  },
}
