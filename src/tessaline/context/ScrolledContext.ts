import { createContext, useCallback, useContext, useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** Is told when content passes under the upper edge of a screen or overlay, and when it is all back. */
export const ScrolledContext = createContext<(isScrolled: boolean) => void>(() => undefined);

/** For what scrolls a whole screen: spread over its scroll view, so that the header above gets its line. */
export function useReportScrolled() {
	const report = useContext(ScrolledContext);
	const last = useRef(false);
	const tell = useCallback(
		(isScrolled: boolean) => {
			if (isScrolled === last.current) return;
			last.current = isScrolled;
			report(isScrolled);
		},
		[report],
	);
	useEffect(() => () => tell(false), [tell]);
	const onScroll = useCallback(
		({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
			tell(nativeEvent.contentOffset.y > 0),
		[tell],
	);
	return { onScroll, scrollEventThrottle: 16 };
}
