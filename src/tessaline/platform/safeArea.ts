import { createContext, useContext } from "react";
import { useWindowDimensions } from "react-native";
import {
	type EdgeInsets,
	type Rect,
	SafeAreaFrameContext,
	SafeAreaInsetsContext,
} from "react-native-safe-area-context";

const noInsets: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The areas covered by the phone's own bars; zero if the app doesn't measure them. */
export const useInsets = (): EdgeInsets => useContext(SafeAreaInsetsContext) ?? noInsets;

/** The areas covered at the edges of the whole window, available anywhere in the app. */
export const WindowInsetsContext = createContext<EdgeInsets | undefined>(undefined);

/**
 * The height of the phone's status bar, for elements above the whole window. `useInsets` may be zero where a parent
 * already leaves space for it.
 */
export function useStatusBarHeight(): number {
	const { top } = useInsets();
	return useContext(WindowInsetsContext)?.top ?? top;
}

/** The widths that a notch and buttons cover at the sides in landscape. Screens are placed between them. */
export function useSideInsets(): Pick<EdgeInsets, "left" | "right"> {
	const { left, right } = useContext(WindowInsetsContext) ?? noInsets;
	return { left, right };
}

/** The space for a screen and its header. Use this for any layout that depends on the phone's size. */
export function useFreeSpace() {
	const { width, height, fontScale } = useWindowDimensions();
	const { left, right } = useSideInsets();
	return { width: width - left - right, height, fontScale };
}

/** The whole area in which the app renders. */
export function useFrame(): Rect {
	const { width, height } = useWindowDimensions();
	return useContext(SafeAreaFrameContext) ?? { x: 0, y: 0, width, height };
}
