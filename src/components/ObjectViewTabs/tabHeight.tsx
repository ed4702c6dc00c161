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

/** Higher than any tab's initial content, so that nothing is cut off before it is measured. */
export const INITIAL_TAB_SIZE = 5000;

// Two contexts: the pages only write the height, and aren't rerendered when it changes.
const HeightContext = createContext(INITIAL_TAB_SIZE);
const UpdaterContext = createContext<(height: number) => void>(() => undefined);
/** Whether the screen scrolls as a whole, including its header and tabs. */
export const InScrollViewContext = createContext(false);

export function TabContextProvider({ children }: PropsWithChildren) {
	const [height, setHeight] = useState(INITIAL_TAB_SIZE);
	return (
		<UpdaterContext value={setHeight}>
			<HeightContext value={height}>{children}</HeightContext>
		</UpdaterContext>
	);
}

/** The height of the open page's content. */
export const useTabState = (): number => useContext(HeightContext);
export const useTabUpdater = (): ((height: number) => void) => useContext(UpdaterContext);

/** What a record's screen shows above its tabs: without it, a short page would be higher than the rest of the screen. */
const SPACE_ABOVE_TABS = 300;
/** Smaller differences come from rounding. */
const MEASURING_TOLERANCE = 2;
/** A tab view that only grows gets some more space, so that it doesn't follow each small change. */
const EXTRA_GROWTH = 10;

interface Heights {
	/** Of the open page. */
	contentHeight: number;
	/** Of the navigation header. */
	headerHeight: number;
	windowHeight: number;
}

/** The height of the whole tab view, which fills at least the rest of the screen. */
export function tabViewHeight({ contentHeight, headerHeight, windowHeight }: Heights): number {
	const minimumHeight = windowHeight - SPACE_ABOVE_TABS - headerHeight;
	return contentHeight < minimumHeight ? minimumHeight : contentHeight + headerHeight;
}

/** The new height of the tab view's content, after a page was measured. */
export function nextTabHeight(
	currentHeight: number,
	measuredHeight: number,
	noShrink: boolean,
): number {
	const growth = measuredHeight - currentHeight;
	if (!noShrink) return Math.abs(growth) > MEASURING_TOLERANCE ? measuredHeight : currentHeight;
	const isFirstMeasurement = currentHeight === INITIAL_TAB_SIZE;
	const hasGrown = growth > MEASURING_TOLERANCE;
	return isFirstMeasurement || hasGrown ? measuredHeight + EXTRA_GROWTH : currentHeight;
}

/**
 * The `onLayout` handler of a page's content. Only the open page reports its height, and again when the user
 * returns to it, since its own height may not have changed.
 */
export function useReportTabHeight(noShrink: boolean) {
	const tabHeight = useTabState();
	const setHeight = useTabUpdater();
	const measuredHeight = useRef<number>(undefined);
	const isOpen = useRef(false);
	const latestTabHeight = useLatest(tabHeight);

	const report = useCallback(() => {
		if (!isOpen.current || measuredHeight.current === undefined) return;
		setHeight(nextTabHeight(latestTabHeight.current, measuredHeight.current, noShrink));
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
		// Behind another screen, a browser reports a height of 0. Shrinking would lose the scroll position.
		if (!height) return;
		measuredHeight.current = height;
		report();
	};
}
