/*
 * Draws one dot for each slide, with the count and the current index taken from the carousel's
 * context, so it must be rendered inside the provider.
 */
import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { useFullCarousel } from "./FullCarouselProvider";

export enum DotVariation {
	/** Only the current slide's dot is dark. */
	Basic = "Basic",
	/** The dots of earlier slides are dark, too. */
	Trail = "Trail",
}

export function CarouselDots({ variation }: { variation: DotVariation }) {
	const { length, currentSlideIndex } = useFullCarousel();
	const styles = useStyles();
	// Draws nothing for a value outside the enum, which can still come in at runtime.
	if (!Object.values(DotVariation).includes(variation)) return null;
	// Indexes start at 0: at index 2 of 4, a trail darkens dots 0 to 2, the basic variation only
	// dot 2.
	const isActive = (index: number) =>
		variation === DotVariation.Trail ? index <= currentSlideIndex : index === currentSlideIndex;
	return (
		<View style={styles.row} testID={`${variation}CarouselDots`}>
			{Array.from({ length }, (_, index) => (
				<Dot key={index} active={isActive(index)} />
			))}
		</View>
	);
}

export function Dot({ active }: { active: boolean }) {
	const styles = useStyles();
	// The active style comes last, so its colour replaces the border colour.
	return <View style={[styles.dot, active && styles.active]} testID="CarouselDot" />;
}

/**
 * The radius is half of the side, which makes the dots round.
 */
const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", justifyContent: "center" },
	dot: {
		width: 12,
		height: 12,
		borderRadius: 6,
		marginHorizontal: tokens["space-small"],
		backgroundColor: tokens["color-border"],
	},
	active: { backgroundColor: tokens["color-heading"] },
}));
