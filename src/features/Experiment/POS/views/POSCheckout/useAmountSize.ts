import { tokens, useFreeSpace } from "@/tessaline";

const LARGEST = 60;
/** Of its height, on average. */
const WIDTH_OF_FIGURE = 0.6;

/** As large as an amount can stand on one line. */
export function useAmountSize(text: string): { fontSize: number; lineHeight: number } {
	const room = useFreeSpace().width - 2 * tokens["space-base"];
	const fontSize = Math.min(LARGEST, Math.floor(room / (text.length * WIDTH_OF_FIGURE)));
	return { fontSize, lineHeight: Math.round(LARGEST * 1.2) };
}
