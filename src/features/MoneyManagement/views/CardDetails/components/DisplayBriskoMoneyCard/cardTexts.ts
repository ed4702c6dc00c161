import type { CardState } from "../../../../cardStatuses";

/** Keeps the digits after it in order, whatever the direction of the text around them. */
const LEFT_TO_RIGHT = "\u202a";
const HIDDEN_DIGIT = "•";

/** The number of a card stays hidden while it is in the mail. */
export const isInMail = (state: CardState | undefined) =>
	state === "SENT" || state === "PROCESSING";

export function formatMaskedNumber(state: CardState | undefined, last4: string | null): string {
	if (isInMail(state) || !last4) return HIDDEN_DIGIT.repeat(16);
	return `${HIDDEN_DIGIT.repeat(12)}${LEFT_TO_RIGHT}${last4}`;
}

/** "Exp 03/27"; undefined while it is unknown. */
export function formatExpiryDate(
	state: CardState | undefined,
	month: number | null | undefined,
	year: number | null | undefined,
): string | undefined {
	if (!month || !year) return undefined;
	if (isInMail(state)) return "Exp ••/••";
	return `Exp ${String(month).padStart(2, "0")}/${String(year).slice(-2)}`;
}
