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
	const start = (isMotionReduced: boolean) => {
		if (!isMounted) return;
		if (isMotionReduced) onMotionReduced?.();
		else animation.start();
	};
	// If the phone doesn't say, the animation plays: otherwise parts that fade in would stay invisible.
	AccessibilityInfo.isReduceMotionEnabled().then(start, () => start(false));
	return () => {
		isMounted = false;
		animation.stop();
	};
}
