import { tokens, useFreeSpace } from "@/tessaline";

const LARGEST = 60;
/** Relative to the font size, on average. */
const WIDTH_OF_FIGURE = 0.6;

/** The largest font size at which an amount fits on one line. */
export function useAmountSize(text: string): { fontSize: number; lineHeight: number } {
	const room = useFreeSpace().width - 2 * tokens["space-base"];
	const fontSize = Math.min(LARGEST, Math.floor(room / (text.length * WIDTH_OF_FIGURE)));
	return { fontSize, lineHeight: Math.round(LARGEST * 1.2) };
}
