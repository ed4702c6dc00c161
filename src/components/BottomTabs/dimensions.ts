import { useSafeAreaInsets } from "react-native-safe-area-context";
import { tokens } from "@/tessaline";

/** Without the phone's own bar below it. */
export const BOTTOM_TABS_HEIGHT = 64;
/** Up to this width the tabs show their icons only. */
export const SMALL_SCREEN_WIDTH = 350;
/** How far a hidden bar lies below its place. */
export const BOTTOM_TABS_HIDDEN_POSITION =
	BOTTOM_TABS_HEIGHT + tokens["space-extravagant"] + tokens["space-large"];
export const BOTTOM_TABS_ANIMATION_DURATION = tokens["timing-base"];

/** What the tab bar covers, and what a screen under it keeps free. */
export const useBottomTabsTotalHeight = (): number =>
	BOTTOM_TABS_HEIGHT + useSafeAreaInsets().bottom;

/** How much the "+" above the tab bar covers: what a screen keeps free below its last content. */
export const QUICK_CREATE_SAFE_AREA = 56 + tokens["space-base"];
