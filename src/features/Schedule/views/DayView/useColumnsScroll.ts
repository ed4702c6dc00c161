/*
 * Feeds one scroll event to an animated value for the headers and to a plain ref, which changes
 * without a render.
 */
import { useRef } from "react";
import {
	Animated,
	type NativeScrollEvent,
	type NativeSyntheticEvent,
	Platform,
} from "react-native";

/** The sideways scroll position of a team's columns, which also moves their headers. */
export function useColumnsScroll(onScroll: (scrollOffset: number) => void) {
	const xOffSet = useRef(new Animated.Value(0)).current;
	const scrollOffset = useRef(0);
	// Built on the first render only, so the onScroll of that render stays in use; pass a function
	// that never changes.
	const handleColumnsScroll = useRef(
		Animated.event([{ nativeEvent: { contentOffset: { x: xOffSet } } }], {
			useNativeDriver: Platform.OS !== "web",
			listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
				scrollOffset.current = nativeEvent.contentOffset.x;
				onScroll(scrollOffset.current);
			},
		}),
	).current;
	return { xOffSet, scrollOffset, handleColumnsScroll };
}
