import { tokens, useFreeSpace } from "@/tessaline";

const MAX_FONT_SIZE = 60;
/** Relative to the font size, on average. */
const DIGIT_WIDTH = 0.6;

/** The largest font size at which an amount fits on one line. */
export function useAmountSize(text: string): { fontSize: number; lineHeight: number } {
	const availableWidth = useFreeSpace().width - 2 * tokens["space-base"];
	const fontSize = Math.min(
		MAX_FONT_SIZE,
		Math.floor(availableWidth / (text.length * DIGIT_WIDTH)),
	);
	return { fontSize, lineHeight: Math.round(MAX_FONT_SIZE * 1.2) };
}
