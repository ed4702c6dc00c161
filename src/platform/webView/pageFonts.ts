/** The font files that a page may need, by their names in the design system. */
export const pageFonts = {
	"inter-regular": require("@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf"),
	"inter-bold": require("@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf"),
};
export type PageFont = keyof typeof pageFonts;

/** Returns the file as a data URL, which any page can read. */
export function toFontUrl(file: ArrayBuffer): string {
	const binaryText = new Uint8Array(file).reduce(
		(all, byte) => all + String.fromCharCode(byte),
		"",
	);
	return `data:font/ttf;base64,${btoa(binaryText)}`;
}
