import { createContext, useCallback, useContext, useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** Called when a screen's or overlay's content is scrolled below its upper edge, and when it is back at the top. */
export const ScrolledContext = createContext<(isScrolled: boolean) => void>(() => undefined);

/** Props for the scroll view of a whole screen. They show a line below the header while the content is scrolled. */
export function useReportScrolled() {
	const reportScrolled = useContext(ScrolledContext);
	const wasScrolledRef = useRef(false);
	const reportChange = useCallback(
		(isScrolled: boolean) => {
			if (isScrolled === wasScrolledRef.current) return;
			wasScrolledRef.current = isScrolled;
			reportScrolled(isScrolled);
		},
		[reportScrolled],
	);
	useEffect(() => () => reportChange(false), [reportChange]);
	const onScroll = useCallback(
		({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
			reportChange(nativeEvent.contentOffset.y > 0),
		[reportChange],
	);
	return { onScroll, scrollEventThrottle: 16 };
}
