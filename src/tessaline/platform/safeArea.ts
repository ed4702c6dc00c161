import { createContext, useContext } from "react";
import { Platform, useWindowDimensions } from "react-native";
import {
	type EdgeInsets,
	type Rect,
	SafeAreaFrameContext,
	SafeAreaInsetsContext,
} from "react-native-safe-area-context";

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the phone's own bars cover; nothing where the app doesn't measure it. */
export const useInsets = (): EdgeInsets => useContext(SafeAreaInsetsContext) ?? none;

/** What the phone covers at the edges of its whole window, wherever in the app somebody asks. */
export const WindowInsetsContext = createContext<EdgeInsets | undefined>(undefined);

/**
 * The phone's upper bar, for what lies over the whole window: a screen may stand below something that
 * leaves room for it already.
 */
export function useWindowTop(): number {
	const { top } = useInsets();
	return useContext(WindowInsetsContext)?.top ?? top;
}

/** What notch and buttons cover at both sides of a phone that is held sideways: screens stand between them. */
export function useWindowSides(): Pick<EdgeInsets, "left" | "right"> {
	const { left, right } = useContext(WindowInsetsContext) ?? none;
	return { left, right };
}

/** Before Android 15 the window's size is what its bars leave free. */
const isSizeFree = Platform.OS === "android" && Number(Platform.Version) < 35;

/** The room that a screen and its header have: whatever follows the phone's size measures itself by it. */
export function useFreeSpace() {
	const { width, height, fontScale } = useWindowDimensions();
	const { left, right } = useWindowSides();
	return { width: isSizeFree ? width : width - left - right, height, fontScale };
}

/** The whole area that the app draws in. */
export function useFrame(): Rect {
	const { width, height } = useWindowDimensions();
	return useContext(SafeAreaFrameContext) ?? { x: 0, y: 0, width, height };
}
