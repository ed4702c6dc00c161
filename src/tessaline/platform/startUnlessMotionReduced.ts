import { AccessibilityInfo, type Animated } from "react-native";

/**
 * Starts an animation, or calls `onMotionReduced` if the user prefers reduced motion. Returns a function that stops it,
 * for use as an effect's cleanup.
 */
export function startUnlessMotionReduced(
	animation: Animated.CompositeAnimation,
	onMotionReduced?: () => void,
): () => void {
	let isMounted = true;
	void AccessibilityInfo.isReduceMotionEnabled().then((isMotionReduced) => {
		if (!isMounted) return;
		if (isMotionReduced) onMotionReduced?.();
		else animation.start();
	});
	return () => {
		isMounted = false;
		animation.stop();
	};
}
