import { AccessibilityInfo, type Animated } from "react-native";

/**
 * Starts a movement, but not for people who want stillness: for them `stand` is called. What it returns, an effect's
 * end, stops it.
 */
export function startUnlessStill(
	movement: Animated.CompositeAnimation,
	stand?: () => void,
): () => void {
	let isShown = true;
	AccessibilityInfo.isReduceMotionEnabled().then((isStill) => {
		if (!isShown) return;
		if (isStill) stand?.();
		else movement.start();
	});
	return () => {
		isShown = false;
		movement.stop();
	};
}
