/** The font files that a page may need, by the names that the design system uses. */
export const pageFonts = {
	"inter-regular": require("@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf"),
	"inter-bold": require("@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf"),
};
export type PageFont = keyof typeof pageFonts;

/** The file as an address that any page can read. */
export function fontAddress(file: ArrayBuffer): string {
	const text = new Uint8Array(file).reduce((all, byte) => all + String.fromCharCode(byte), "");
	return `data:font/ttf;base64,${btoa(text)}`;
}
