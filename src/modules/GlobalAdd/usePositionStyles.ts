import type { ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BOTTOM_TABS_HEIGHT } from "@/components/BottomTabs";
import { tokens, useFreeSpace, useToastHeight } from "@/tessaline";

export const ADD_BUTTON_SIZE = 56;
const WIDE_SCREEN_WIDTH = 640;

/** Above the last of five tabs, or in the corner. Moves up while a toast is shown. */
export function usePositionStyles(numberOfBottomTabs: number): ViewStyle {
	const { width } = useFreeSpace();
	const { bottom } = useSafeAreaInsets();
	const toastHeight = useToastHeight();
	const heightBelow = Math.max(BOTTOM_TABS_HEIGHT + tokens["space-smallest"], toastHeight);
	const isAboveTab = width < WIDE_SCREEN_WIDTH && numberOfBottomTabs === 5;
	const centerOfLastTab = width * 0.1;
	const rightAboveTab = Math.max(centerOfLastTab - ADD_BUTTON_SIZE / 2, tokens["space-smaller"]);
	return {
		position: "absolute",
		bottom: heightBelow + tokens["space-small"],
		marginBottom: bottom,
		right: isAboveTab ? rightAboveTab : tokens["space-base"],
	};
}
