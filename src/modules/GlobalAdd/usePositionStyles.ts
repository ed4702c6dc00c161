import type { ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BOTTOM_TABS_HEIGHT } from "@/components/BottomTabs";
import { tokens, useFreeSpace, useToastHeight } from "@/tessaline";

export const ADD_BUTTON_SIZE = 56;
const WIDE_SCREEN = 640;

/** Above the last of five tabs, or in the corner. Moves up while a toast is shown. */
export function usePositionStyles(numberOfBottomTabs: number): ViewStyle {
	const { width } = useFreeSpace();
	const { bottom } = useSafeAreaInsets();
	const isOverTab = width < WIDE_SCREEN && numberOfBottomTabs === 5;
	const overTab = Math.max(width * 0.1 - ADD_BUTTON_SIZE / 2, tokens["space-smaller"]);
	return {
		position: "absolute",
		bottom:
			Math.max(BOTTOM_TABS_HEIGHT + tokens["space-smallest"], useToastHeight()) +
			tokens["space-small"],
		marginBottom: bottom,
		right: isOverTab ? overTab : tokens["space-base"],
	};
}
