import { useMemo } from "react";
import { Animated } from "react-native";

/** Releasing a drag up or down beyond this distance closes the viewer. At this distance, everything has faded out. */
export const CLOSING_DISTANCE = 150;
const MIN_SCALE = 0.7;
const THUMBNAIL_SLIDE_DISTANCE = 100;

interface GalleryValues {
	/** How far the pages have moved to the left, apart from the current drag. */
	pageOffset: Animated.Value;
	dragX: Animated.Value;
	dragY: Animated.Value;
	/** From 0 to 1. */
	thumbnailVisibility: Animated.Value;
}

/** The styles that follow the viewer's animated values. */
export function useAnimatedStyles(values: GalleryValues) {
	const { pageOffset, dragX, dragY, thumbnailVisibility } = values;
	return useMemo(() => {
		const interpolateDrag = (outputRange: number[]) =>
			dragY.interpolate({
				inputRange: [-CLOSING_DISTANCE, 0, CLOSING_DISTANCE],
				outputRange,
				extrapolate: "clamp",
			});
		/** How far the pages have moved to the left. */
		const x = Animated.subtract(pageOffset, dragX);
		const thumbnailOffset = thumbnailVisibility.interpolate({
			inputRange: [0, 1],
			outputRange: [THUMBNAIL_SLIDE_DISTANCE, 0],
		});
		return {
			x,
			backdropOpacity: interpolateDrag([0, 1, 0]),
			content: {
				transform: [{ translateY: dragY }, { scale: interpolateDrag([MIN_SCALE, 1, MIN_SCALE]) }],
			},
			pages: { transform: [{ translateX: Animated.multiply(x, -1) }] },
			thumbnails: {
				opacity: thumbnailVisibility,
				transform: [{ translateY: thumbnailOffset }],
			},
		};
	}, [pageOffset, dragX, dragY, thumbnailVisibility]);
}
