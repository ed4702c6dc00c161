import { useEffect } from "react";
import Animated, {
	cancelAnimation,
	Easing,
	useAnimatedProps,
	useReducedMotion,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import Svg, { RadialGradient, Rect, Stop } from "react-native-svg";
import { type GradientBorderProps, RADIUS, STILL, TURN } from "./GradientBorder.types";

const MovingGradient = Animated.createAnimatedComponent(RadialGradient);

export function GradientBorder({
	width,
	height,
	inset,
	radius,
	strokeWidth,
	stops,
	animated,
}: GradientBorderProps) {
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
	const center = useAnimatedProps(() => ({
		cx: isMoving ? 0.5 + 0.2 * Math.cos(phase.value) : STILL.cx,
		cy: isMoving ? 0.5 + 0.2 * Math.sin(phase.value) : STILL.cy,
	}));
	return (
		<Svg width={width} height={height}>
			<MovingGradient id="AIGradientContainer" rx={RADIUS} ry={RADIUS} animatedProps={center}>
				{stops.map(({ color, offset }) => (
					<Stop key={offset} offset={offset} stopColor={color} />
				))}
			</MovingGradient>
			<Rect
				x={inset}
				y={inset}
				width={Math.max(0, width - 2 * inset)}
				height={Math.max(0, height - 2 * inset)}
				rx={radius}
				ry={radius}
				fill="none"
				stroke="url(#AIGradientContainer)"
				strokeWidth={strokeWidth}
			/>
		</Svg>
	);
}
