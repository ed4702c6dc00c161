import Animated, { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";
import type { PullGate } from "./types";

export const usePullGate = (): PullGate => useSharedValue(true);

/** Follows the list on the thread that scrolls it. */
export const useGateScroll = (gate: PullGate) =>
	useAnimatedScrollHandler(({ contentOffset }) => {
		if (gate) gate.value = contentOffset.y <= 0;
	});

export const PullList = Animated.FlatList;
