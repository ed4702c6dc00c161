import { useEffect, useRef } from "react";
import { AccessibilityInfo, Animated, Easing, Platform, StyleSheet, View } from "react-native";
import { useMissingHeight } from "@/components/FullCarousel";
import { Picture, type Shape } from "@/components/Picture";
import { device } from "@/platform/device";
import { useFreeSpace } from "@/tessaline";
import { easedRanges } from "@/utils/easedRanges";

/** Shapes that move in together. */
export interface PicturePart {
	shapes: readonly Shape[];
	/** The offset from which it moves in, on the picture's grid. Without it the part shows from the start. */
	startOffset?: readonly [x: number, y: number];
}

const SIDE = 320;
const SMALLEST = 96;
const STEP = 260;
const settle = Easing.bezier(0.2, 0, 0, 1);

/** The height of a slide's texts and buttons. */
const OTHERS = 400;

/** The picture's size: as large as the slide's texts allow. */
function useSide(): number {
	const { width, height } = useFreeSpace();
	const room = Math.max(140, height - OTHERS);
	const side = Math.min(width, height * 0.42, room, device.isTablet() ? 500 : 375);
	return Math.max(SMALLEST, side - useMissingHeight());
}

/** A drawing whose parts move in one after the other, once. With reduced motion all show at once. */
export function MovingPicture({ parts }: { parts: readonly PicturePart[] }) {
	const side = useSide();
	const time = useRef(new Animated.Value(0)).current;
	const moving = parts.filter(({ startOffset }) => startOffset);
	const end = moving.length + 1;
	useEffect(() => {
		let isShown = true;
		const play = (isStill: boolean) => {
			if (!isShown) return;
			if (isStill) return time.setValue(end);
			Animated.timing(time, {
				toValue: end,
				duration: end * STEP,
				easing: Easing.linear,
				useNativeDriver: Platform.OS !== "web",
			}).start();
		};
		AccessibilityInfo.isReduceMotionEnabled().then(play, () => play(false));
		return () => {
			isShown = false;
			time.stopAnimation();
		};
	}, [time, end]);

	return (
		<View style={{ width: side, height: side }}>
			{parts.map(({ shapes, startOffset }, index) => {
				const picture = <Picture shapes={shapes} grid={[SIDE, SIDE]} width={side} height={side} />;
				if (!startOffset) {
					return (
						<View key={index} style={StyleSheet.absoluteFill}>
							{picture}
						</View>
					);
				}
				const begin = moving.findIndex((part) => part.shapes === shapes);
				const move = (distance: number) =>
					time.interpolate({
						...easedRanges([begin, begin + 2], [(distance * side) / SIDE, 0], settle),
						extrapolate: "clamp",
					});
				const opacity = time.interpolate({
					inputRange: [begin, begin + 1],
					outputRange: [0, 1],
					extrapolate: "clamp",
				});
				const transform = [
					{ translateX: move(startOffset[0]) },
					{ translateY: move(startOffset[1]) },
				];
				return (
					<Animated.View key={index} style={[StyleSheet.absoluteFill, { opacity, transform }]}>
						{picture}
					</Animated.View>
				);
			})}
		</View>
	);
}
