/** The page declares the fonts itself before the app starts. */
export const useFonts = (): boolean => true;
