import { useSafeAreaInsets } from "react-native-safe-area-context";
import { tokens } from "@/tessaline";

/** Excludes the phone's own bar below it. */
export const BOTTOM_TABS_HEIGHT = 64;
/** Up to this width, the tabs show only icons. */
export const SMALL_SCREEN_WIDTH = 350;
/** How far a hidden bar is moved down. */
export const BOTTOM_TABS_HIDDEN_POSITION =
	BOTTOM_TABS_HEIGHT + tokens["space-extravagant"] + tokens["space-large"];
export const BOTTOM_TABS_ANIMATION_DURATION = tokens["timing-base"];

/** The height that the tab bar covers, and that screens below it must leave free. */
export const useBottomTabsTotalHeight = (): number =>
	BOTTOM_TABS_HEIGHT + useSafeAreaInsets().bottom;

/** The height that the "+" button above the tab bar covers, and that screens leave free below their content. */
export const QUICK_CREATE_SAFE_AREA = 56 + tokens["space-base"];
