import { useEffect, useRef } from "react";
import { Animated, Easing, Platform, StyleSheet, View } from "react-native";
import { Picture, type Shape } from "@/components/Picture";
import { startUnlessMotionReduced } from "@/tessaline";
import { easedRanges } from "@/utils/easedRanges";
import { usePictureSize } from "./usePictureSize";

/** Shapes that move in together. */
export interface PicturePart {
	shapes: readonly Shape[];
	/** The offset from which it moves in, on the picture's grid. Without it the part shows from the start. */
	startOffset?: readonly [x: number, y: number];
}

/** The pictures are drawn on a square grid. */
const GRID_SIZE = 320;
const STEP_MS = 260;
const slowDown = Easing.bezier(0.2, 0, 0, 1);

/** A drawing whose parts move in one after the other, once. With reduced motion all show at once. */
export function MovingPicture({ parts }: { parts: readonly PicturePart[] }) {
	const pictureSize = usePictureSize();
	const elapsedSteps = useRef(new Animated.Value(0)).current;
	const movingParts = parts.filter(({ startOffset }) => startOffset !== undefined);
	// In each step another part starts to move, and moves for two steps.
	const stepCount = movingParts.length + 1;
	useEffect(() => {
		const animation = Animated.timing(elapsedSteps, {
			toValue: stepCount,
			duration: stepCount * STEP_MS,
			easing: Easing.linear,
			useNativeDriver: Platform.OS !== "web",
		});
		return startUnlessMotionReduced(animation, () => elapsedSteps.setValue(stepCount));
	}, [elapsedSteps, stepCount]);

	const getMotion = (part: PicturePart) => {
		if (!part.startOffset) return undefined;
		const [x, y] = part.startOffset;
		const pixelsPerGridUnit = pictureSize / GRID_SIZE;
		return createMotion(elapsedSteps, {
			startStep: movingParts.indexOf(part),
			offsetX: x * pixelsPerGridUnit,
			offsetY: y * pixelsPerGridUnit,
		});
	};
	return (
		<View style={{ width: pictureSize, height: pictureSize }}>
			{parts.map((part, index) => (
				<Animated.View key={index} style={[StyleSheet.absoluteFill, getMotion(part)]}>
					<Picture
						shapes={part.shapes}
						grid={[GRID_SIZE, GRID_SIZE]}
						width={pictureSize}
						height={pictureSize}
					/>
				</Animated.View>
			))}
		</View>
	);
}

interface Motion {
	startStep: number;
	offsetX: number;
	offsetY: number;
}

/** The styles of a part that fades in during one step, and moves to its place during two. */
function createMotion(elapsedSteps: Animated.Value, { startStep, offsetX, offsetY }: Motion) {
	const moveFrom = (offset: number) =>
		elapsedSteps.interpolate({
			...easedRanges([startStep, startStep + 2], [offset, 0], slowDown),
			extrapolate: "clamp",
		});
	return {
		opacity: elapsedSteps.interpolate({
			inputRange: [startStep, startStep + 1],
			outputRange: [0, 1],
			extrapolate: "clamp",
		}),
		transform: [{ translateX: moveFrom(offsetX) }, { translateY: moveFrom(offsetY) }],
	};
}
