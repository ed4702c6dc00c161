import { useEffect } from "react";
import { Platform } from "react-native";
import { titleOf } from "@/components/NavigationHeader";
import { focusOpenedLayer, useTessalineTheme } from "@/tessaline";
import { navigationRef } from "../routes/navigationRef";

/**
 * iPhones move the screen reader's focus to a new screen themselves, Android only if it draws the header. This moves it to
 * the title, and on the way back to the element that opened the screen.
 */
export function ScreenFocus({ routeKey }: { routeKey: string }) {
	const { tokens } = useTessalineTheme();
	// biome-ignore lint/correctness/useExhaustiveDependencies: once for each screen
	useEffect(() => {
		// The app's first screen doesn't take the focus.
		if (Platform.OS !== "android" || !navigationRef.isReady()) return;
		return focusOpenedLayer(() => titleOf(routeKey), undefined, 2 * tokens["timing-slow"]);
	}, []);
	return null;
}
