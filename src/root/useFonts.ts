import { useFonts as useExpoFonts } from "expo-font";
import { fonts } from "./fonts";

/** True once texts can be drawn in the app's own type; also when that fails, as any type is better than none. */
export function useFonts(): boolean {
	const [loaded, error] = useExpoFonts(fonts);
	return loaded || error !== null;
}
