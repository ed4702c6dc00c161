import { tokens, useFreeSpace } from "@/tessaline";

export interface CarouselMeasures {
	maxCardWidth?: number;
	/** Fixed, whatever the window is. */
	manualCardWidth?: number;
	/** Where a card comes to rest. */
	cardAlignment?: "start" | "center";
	numberOfCards: number;
}

/** The width of a card, and the room before the first and after the last one. */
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
	// At its right a card keeps the gap to the next one.
	const middle = (width - cardWidth + tokens["space-small"]) / 2;
	const isAtStart = allCardsVisible || cardAlignment === "start";
	const headerWidth = isAtStart ? Math.min(gap, middle) : middle;
	return {
		cardWidth,
		headerWidth,
		footerWidth: width - cardWidth - headerWidth,
		allCardsVisible,
		multipleCardsVisible: width >= 2 * (cardWidth + headerWidth),
	};
}
