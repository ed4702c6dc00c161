import { useFocusEffect } from "@react-navigation/native";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useRef,
	useState,
} from "react";
import type { LayoutChangeEvent } from "react-native";
import { useLatest } from "@/utils/useLatest";

/** More than any tab shows at first, so that nothing is cut off before it is measured. */
export const INITIAL_TAB_SIZE = 5000;

// Two contexts: the pages only write, and aren't drawn again when the height changes.
const HeightContext = createContext(INITIAL_TAB_SIZE);
const UpdaterContext = createContext<(height: number) => void>(() => undefined);
/** Whether the screen scrolls as a whole, its header and tabs included. */
export const InScrollViewContext = createContext(false);

export function TabContextProvider({ children }: PropsWithChildren) {
	const [height, setHeight] = useState(INITIAL_TAB_SIZE);
	return (
		<UpdaterContext value={setHeight}>
			<HeightContext value={height}>{children}</HeightContext>
		</UpdaterContext>
	);
}

/** How high the open page's content is. */
export const useTabState = (): number => useContext(HeightContext);
export const useTabUpdater = (): ((height: number) => void) => useContext(UpdaterContext);

/** What the whole tab view needs: at least what the screen has room for. */
export function tabViewHeight(content: number, header: number, window: number): number {
	const least = window - 300 - header;
	return content < least ? least : content + header;
}

/** The new height of the tab view's content once a page has measured its own. */
export function nextTabHeight(held: number, measured: number, noShrink: boolean): number {
	if (!noShrink) return Math.abs(measured - held) > 2 ? measured : held;
	return held === INITIAL_TAB_SIZE || measured > held + 2 ? measured + 10 : held;
}

/**
 * The `onLayout` of a page's content. Only the open page tells its height, and does so again when one
 * returns to it, since its content may be as high as before.
 */
export function useReportTabHeight(noShrink: boolean) {
	const held = useTabState();
	const setHeight = useTabUpdater();
	const own = useRef<number>(undefined);
	const isOpen = useRef(false);
	const latest = useLatest(held);

	const report = useCallback(() => {
		if (!isOpen.current || own.current === undefined) return;
		setHeight(nextTabHeight(latest.current, own.current, noShrink));
	}, [setHeight, noShrink]);

	useFocusEffect(
		useCallback(() => {
			isOpen.current = true;
			report();
			return () => {
				isOpen.current = false;
			};
		}, [report]),
	);
	return ({ nativeEvent }: LayoutChangeEvent) => {
		const height = Math.round(nativeEvent.layout.height);
		// Behind another screen a browser gives it no height: shrinking for that would lose the place.
		if (!height) return;
		own.current = height;
		report();
	};
}
