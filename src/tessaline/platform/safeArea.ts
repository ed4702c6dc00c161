import { useContext } from "react";
import { useWindowDimensions } from "react-native";
import {
	type EdgeInsets,
	initialWindowMetrics,
	type Rect,
	SafeAreaFrameContext,
	SafeAreaInsetsContext,
} from "react-native-safe-area-context";

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the phone's own bars cover; nothing where the app doesn't measure it. */
export const useInsets = (): EdgeInsets => useContext(SafeAreaInsetsContext) ?? none;

/**
 * The phone's upper bar, for what lies over the whole window: a screen may stand below something that
 * leaves room for it already.
 */
export const useWindowTop = (): number =>
	Math.max(useInsets().top, initialWindowMetrics?.insets.top ?? 0);

/** The whole area that the app draws in. */
export function useFrame(): Rect {
	const { width, height } = useWindowDimensions();
	return useContext(SafeAreaFrameContext) ?? { x: 0, y: 0, width, height };
}
