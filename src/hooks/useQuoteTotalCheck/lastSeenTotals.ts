import { toCents } from "@/utils/format";

type Total = number | null | undefined;

const totalsByQuoteId = new Map<string, Total>();

/**
 * The total of each quote that the user has last seen: on its screen when pressing a button, above a signature, or in a
 * question. Several users may edit a quote, so approving or billing it must refer to this total.
 */
export const lastSeenTotals = {
	set(quoteId: string, total: Total): void {
		totalsByQuoteId.set(quoteId, total);
	},
	/** Undefined for users who may not see prices. */
	get: (quoteId: string): number | undefined => totalsByQuoteId.get(quoteId) ?? undefined,
};

/** Whether the quote's total has changed. False if one of the two is unknown. */
export const hasTotalChanged = (oldTotal: Total, newTotal: Total): newTotal is number =>
	typeof oldTotal === "number" &&
	typeof newTotal === "number" &&
	toCents(oldTotal) !== toCents(newTotal);
