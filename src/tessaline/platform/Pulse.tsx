import { useEffect, useRef } from "react";
import { AccessibilityInfo, Animated, type ViewProps } from "react-native";
import { tokens } from "../theme";

/** A loading placeholder. It fades in after a moment, so that it doesn't appear for quick answers, and then pulses. */
export function Pulse({ style, ...viewProps }: ViewProps) {
	const opacity = useRef(new Animated.Value(0)).current;
	useEffect(() => {
		const fade = (toValue: number, duration: number) =>
			Animated.timing(opacity, { toValue, duration, useNativeDriver: true });
		const HALF_PULSE_MS = tokens["timing-loading"];
		const fadeIn = Animated.sequence([
			Animated.delay(tokens["timing-quick"]),
			fade(1, tokens["timing-quick"]),
		]);
		const pulse = Animated.loop(
			Animated.sequence([fade(0.5, HALF_PULSE_MS), fade(1, HALF_PULSE_MS)]),
		);
		fadeIn.start(async ({ finished }) => {
			if (!finished) return;
			const isMotionReduced = await AccessibilityInfo.isReduceMotionEnabled();
			if (!isMotionReduced) pulse.start();
		});
		return () => {
			fadeIn.stop();
			pulse.stop();
		};
	}, [opacity]);
	return <Animated.View {...viewProps} style={[style, { opacity }]} />;
}
