import { useEffect } from "react";
import Animated, {
	cancelAnimation,
	Easing,
	useAnimatedStyle,
	useReducedMotion,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import Svg, { RadialGradient, Rect, Stop } from "react-native-svg";
import {
	drawingOf,
	type GradientBorderProps,
	placeAt,
	stillPlace,
	TURN,
} from "./GradientBorder.types";

/** The gradient is drawn once and then only moved: redrawing it for each frame makes lists stutter. */
export function GradientBorder({ width, height, stops, animated }: GradientBorderProps) {
	const phase = useSharedValue(0);
	const isCalm = useReducedMotion();
	const isMoving = animated && !isCalm;
	useEffect(() => {
		if (!isMoving) return;
		phase.value = 0;
		phase.value = withRepeat(
			withTiming(2 * Math.PI, { duration: TURN, easing: Easing.linear }),
			-1,
		);
		return () => cancelAnimation(phase);
	}, [isMoving, phase]);
	const still = stillPlace(width, height);
	const moved = useAnimatedStyle(() => {
		const { x, y } = isMoving ? placeAt(phase.value, width, height) : still;
		return { transform: [{ translateX: x }, { translateY: y }] };
	});
	const { radius, ...frame } = drawingOf(width, height);
	return (
		<Animated.View style={[{ position: "absolute", ...frame }, moved]}>
			<Svg width={frame.width} height={frame.height}>
				<RadialGradient id="AIGradientContainer" rx={radius} ry={radius}>
					{stops.map(({ color, offset }) => (
						<Stop key={offset} offset={offset} stopColor={color} />
					))}
				</RadialGradient>
				<Rect width="100%" height="100%" fill="url(#AIGradientContainer)" />
			</Svg>
		</Animated.View>
	);
}
