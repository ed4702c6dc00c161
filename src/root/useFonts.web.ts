/** The page declares the fonts before the app starts. */
export const useFonts = (): boolean => true;
