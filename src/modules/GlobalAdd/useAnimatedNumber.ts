import { useEffect, useRef } from "react";
import { Animated, Easing, Platform } from "react-native";
import { tokens } from "@/tessaline";

export const MODAL_CLOSE_ANIMATION_DURATION = tokens["timing-base"];

const easing = Easing.inOut(Easing.cubic);

interface AnimationOptions {
	/** The number before the first animation. */
	from: number;
	/** In milliseconds. */
	duration?: number;
	onEnd?: () => void;
}

/** A number that moves to each new target on the native thread. */
export function useAnimatedNumber(
	target: number,
	{ from, duration = MODAL_CLOSE_ANIMATION_DURATION, onEnd }: AnimationOptions,
): Animated.Value {
	const animatedNumber = useRef(new Animated.Value(from)).current;
	// biome-ignore lint/correctness/useExhaustiveDependencies: only a new target starts the animation
	useEffect(() => {
		const animation = Animated.timing(animatedNumber, {
			toValue: target,
			duration,
			easing,
			useNativeDriver: Platform.OS !== "web",
		});
		animation.start(({ finished }) => {
			if (finished) onEnd?.();
		});
		return () => animation.stop();
	}, [animatedNumber, target]);
	return animatedNumber;
}
