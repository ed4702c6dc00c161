import Animated, { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";
import type { PullGate } from "./types";

export const usePullGate = (): PullGate => useSharedValue(true);

/** Updates the gate on the UI thread while the list scrolls. */
export const useGateScroll = (gate: PullGate) =>
	useAnimatedScrollHandler(({ contentOffset }) => {
		if (gate) gate.value = contentOffset.y <= 0;
	});

/** A list that accepts the handler of `useGateScroll`. */
export const PullList = Animated.FlatList;
