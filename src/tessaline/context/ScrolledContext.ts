import { createContext, useCallback, useContext, useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

/** Called when a screen's or overlay's content is scrolled below its upper edge, and when it is back at the top. */
export const ScrolledContext = createContext<(isScrolled: boolean) => void>(() => undefined);

/** Props for the scroll view of a whole screen. They show a line below the header while the content is scrolled. */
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
