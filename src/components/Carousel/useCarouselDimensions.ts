import { tokens, useFreeSpace } from "@/tessaline";

export interface CarouselMeasures {
	maxCardWidth?: number;
	/** A fixed width, independent of the window. */
	manualCardWidth?: number;
	/** Where a card snaps to. */
	cardAlignment?: "start" | "center";
	numberOfCards: number;
}

/** The width of a card, and the space before the first and after the last card. */
export function useCarouselDimensions({
	maxCardWidth = 400,
	manualCardWidth = 0,
	cardAlignment = "start",
	numberOfCards,
}: CarouselMeasures) {
	const { width } = useFreeSpace();
	const gap = tokens["space-base"];
	const cardWidth = manualCardWidth || Math.min(0.85 * width, maxCardWidth);
	const allCardsVisible = width > numberOfCards * (cardWidth + gap);
	// A card's width includes the gap on its right.
	const middle = (width - cardWidth + tokens["space-small"]) / 2;
	const isAtStart = allCardsVisible || cardAlignment === "start";
	const headerWidth = isAtStart ? Math.min(gap, middle) : middle;
	return {
		cardWidth,
		headerWidth,
		// Empty space after the last card, so that it can be scrolled to the first one's position.
		footerWidth: allCardsVisible ? 0 : width - cardWidth - headerWidth,
		allCardsVisible,
		multipleCardsVisible: width >= 2 * (cardWidth + headerWidth),
	};
}
