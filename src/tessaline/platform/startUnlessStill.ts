import { AccessibilityInfo, type Animated } from "react-native";

/**
 * Starts an animation, or calls `stand` if the user prefers reduced motion. Returns a function that stops it, for use
 * as an effect's cleanup.
 */
export function startUnlessStill(
	movement: Animated.CompositeAnimation,
	stand?: () => void,
): () => void {
	let isShown = true;
	void AccessibilityInfo.isReduceMotionEnabled().then((isStill) => {
		if (!isShown) return;
		if (isStill) stand?.();
		else movement.start();
	});
	return () => {
		isShown = false;
		movement.stop();
	};
}
