import { createContext, useContext } from "react";
import { useWindowDimensions } from "react-native";
import {
	type EdgeInsets,
	type Rect,
	SafeAreaFrameContext,
	SafeAreaInsetsContext,
} from "react-native-safe-area-context";

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the phone's own bars cover; nothing where the app doesn't measure it. */
export const useInsets = (): EdgeInsets => useContext(SafeAreaInsetsContext) ?? none;

/** The height of the phone's upper bar, whatever stands below it in the app. */
export const WindowTopContext = createContext<number | undefined>(undefined);

/**
 * The phone's upper bar, for what lies over the whole window: a screen may stand below something that
 * leaves room for it already.
 */
export function useWindowTop(): number {
	const { top } = useInsets();
	return useContext(WindowTopContext) ?? top;
}

/** The whole area that the app draws in. */
export function useFrame(): Rect {
	const { width, height } = useWindowDimensions();
	return useContext(SafeAreaFrameContext) ?? { x: 0, y: 0, width, height };
}
