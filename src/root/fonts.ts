/** The font files, by the design system's family names. */
export const fonts = {
	"inter-regular": require("@expo-google-fonts/hanken-grotesk/400Regular/HankenGrotesk_400Regular.ttf"),
	"inter-medium": require("@expo-google-fonts/hanken-grotesk/500Medium/HankenGrotesk_500Medium.ttf"),
	"inter-semibold": require("@expo-google-fonts/hanken-grotesk/600SemiBold/HankenGrotesk_600SemiBold.ttf"),
	"inter-bold": require("@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf"),
	"inter-extrabold": require("@expo-google-fonts/hanken-grotesk/800ExtraBold/HankenGrotesk_800ExtraBold.ttf"),
	"inter-italic": require("@expo-google-fonts/hanken-grotesk/400Regular_Italic/HankenGrotesk_400Regular_Italic.ttf"),
	"inter-italic-medium": require("@expo-google-fonts/hanken-grotesk/500Medium_Italic/HankenGrotesk_500Medium_Italic.ttf"),
	"inter-italic-semibold": require("@expo-google-fonts/hanken-grotesk/600SemiBold_Italic/HankenGrotesk_600SemiBold_Italic.ttf"),
	"inter-italic-bold": require("@expo-google-fonts/hanken-grotesk/700Bold_Italic/HankenGrotesk_700Bold_Italic.ttf"),
	"inter-italic-extrabold": require("@expo-google-fonts/hanken-grotesk/800ExtraBold_Italic/HankenGrotesk_800ExtraBold_Italic.ttf"),
	"briskopro-bd": require("@expo-google-fonts/hanken-grotesk/700Bold/HankenGrotesk_700Bold.ttf"),
	"briskopro-xbd": require("@expo-google-fonts/hanken-grotesk/800ExtraBold/HankenGrotesk_800ExtraBold.ttf"),
	"briskopro-blk": require("@expo-google-fonts/hanken-grotesk/900Black/HankenGrotesk_900Black.ttf"),
};
