import { useFonts as useExpoFonts } from "expo-font";
import { fonts } from "./fonts";

/** True once the app's fonts are loaded, or have failed to load: then a system font is used. */
export function useFonts(): boolean {
	const [loaded, error] = useExpoFonts(fonts);
	return loaded || error !== null;
}
