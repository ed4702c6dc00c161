import { useEffect, useRef } from "react";
import { Animated, Easing } from "react-native";
import type { SlideProps } from "./Slide.types";

const easeInOut = Easing.bezier(0.65, 0, 0.35, 1);

/** Animates its content to a position, without rerendering it. */
export function Slide({ x = 0, y = 0, duration, style, ...viewProps }: SlideProps) {
	const position = useRef(new Animated.ValueXY({ x, y })).current;
	useEffect(() => {
		Animated.timing(position, {
			toValue: { x, y },
			duration,
			easing: easeInOut,
			useNativeDriver: true,
		}).start();
	}, [position, x, y, duration]);
	return (
		<Animated.View
			{...viewProps}
			style={[style, { transform: [{ translateX: position.x }, { translateY: position.y }] }]}
		/>
	);
}
