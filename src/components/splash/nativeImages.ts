import type { ImageSourcePropType } from 'react-native'

export const NativeImages = { SPLASH: 'splash', LOGO: 'logo' } as const
export type NativeImages = (typeof NativeImages)[keyof typeof NativeImages]

/** The splash art of the build: another edition brings its own two files. */
export const nativeImages: Record<NativeImages, ImageSourcePropType> = {
  splash: require('../../../assets/splash.png'),
  logo: require('../../../assets/logo.png'),
}
