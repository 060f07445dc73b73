import { Font } from '@ui/theme/typography'

interface FontFace {
  family: string
  weight: number
  /** The address of the font file, as the bundler gives it to a browser. */
  source: string
  /** Lines of the font-face rule that correct the font's own measures. */
  correction?: string
}

// By its own measures Epilogue's letters stand a tenth of their size above the middle of their line.
const CENTRED = 'ascent-override:88%;descent-override:14.5%'

/** The faces that a browser loads; phones carry the same files inside the app. */
export const browserFonts: FontFace[] = [
  {
    family: Font.Inter,
    weight: 400,
    source: require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  },
  {
    family: Font.Inter,
    weight: 500,
    source: require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
  },
  {
    family: Font.Inter,
    weight: 600,
    source: require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf'),
  },
  { family: Font.Inter, weight: 700, source: require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf') },
  {
    family: Font.EpilogueMedium,
    weight: 500,
    source: require('@expo-google-fonts/epilogue/500Medium/Epilogue_500Medium.ttf'),
    correction: CENTRED,
  },
  {
    family: Font.EpilogueMedium,
    weight: 700,
    source: require('@expo-google-fonts/epilogue/700Bold/Epilogue_700Bold.ttf'),
    correction: CENTRED,
  },
  {
    family: Font.CaveatRegular,
    weight: 400,
    source: require('@expo-google-fonts/caveat/400Regular/Caveat_400Regular.ttf'),
  },
]
