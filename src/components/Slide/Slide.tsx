import { useEffect, useRef } from "react";
import { Animated, Easing } from "react-native";
import type { SlideProps } from "./Slide.types";

const inOut = Easing.bezier(0.65, 0, 0.35, 1);

/** Animates its content to a position, without rerendering it. */
export function Slide({ x = 0, y = 0, duration, style, ...rest }: SlideProps) {
	const place = useRef(new Animated.ValueXY({ x, y })).current;
	useEffect(() => {
		Animated.timing(place, {
			toValue: { x, y },
			duration,
			easing: inOut,
			useNativeDriver: true,
		}).start();
	}, [place, x, y, duration]);
	return (
		<Animated.View
			{...rest}
			style={[style, { transform: [{ translateX: place.x }, { translateY: place.y }] }]}
		/>
	);
}
