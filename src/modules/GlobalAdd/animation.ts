import { useEffect, useRef } from "react";
import { Animated, Easing, Platform } from "react-native";
import { tokens } from "@/tessaline";

export const MODAL_CLOSE_ANIMATION_DURATION = tokens["timing-base"];

const easing = Easing.inOut(Easing.cubic);

/** An animated number that moves to each new value on the native thread. Calls `onArrive` at the end. */
export function useGlide(
	start: number,
	value: number,
	duration = MODAL_CLOSE_ANIMATION_DURATION,
	onArrive?: () => void,
): Animated.Value {
	const glide = useRef(new Animated.Value(start)).current;
	// biome-ignore lint/correctness/useExhaustiveDependencies: only a new value starts the animation
	useEffect(() => {
		const animation = Animated.timing(glide, {
			toValue: value,
			duration,
			easing,
			useNativeDriver: Platform.OS !== "web",
		});
		animation.start(({ finished }) => finished && onArrive?.());
		return () => animation.stop();
	}, [glide, value]);
	return glide;
}
