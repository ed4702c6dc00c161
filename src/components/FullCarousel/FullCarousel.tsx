import { type ReactNode, useEffect } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { buildThemedStyles } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import {
	CarouselAction,
	type ProgressIndicator,
	useFullCarousel,
	useFullCarouselDispatch,
} from "./FullCarouselProvider";

interface Props {
	/** Each a `FullCarouselSlide`. */
	slides: ReactNode[];
	/** Called once when the user continues after the last slide. */
	onSlidesEnd?: () => void;
	progressIndicator?: ProgressIndicator;
}

/** A full-screen carousel. */
export function FullCarousel({ slides, onSlidesEnd, progressIndicator }: Props) {
	const { currentSlideIndex, isComplete } = useFullCarousel();
	const dispatch = useFullCarouselDispatch();
	const styles = useStyles();
	const { bottom } = useSafeAreaInsets();

	const { length } = slides;
	useEffect(() => {
		dispatch({ type: CarouselAction.Init, length, progressIndicator });
		return () => dispatch({ type: CarouselAction.Reset });
	}, [dispatch, length, progressIndicator]);

	const latestOnSlidesEnd = useLatest(onSlidesEnd);
	useEffect(() => {
		if (isComplete) latestOnSlidesEnd.current?.();
	}, [isComplete]);

	return (
		<View style={[styles.carousel, { paddingBottom: bottom }]} testID="full-carousel">
			{slides[currentSlideIndex]}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	carousel: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
