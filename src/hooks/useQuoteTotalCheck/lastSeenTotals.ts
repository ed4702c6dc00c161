import { toCents } from "@/utils/format";

type Total = number | null | undefined;

/** The totals that the user has seen, by the quote's id. */
const totalsByQuote = new Map<string, Total>();

/**
 * The total that the user has last read of a quote: on its screen when pressing a button, above a signature, or in a
 * question. Several users may edit a quote, so approving or billing it must refer to this total.
 */
export const lastSeenTotals = {
	set: (quoteId: string, total: Total): void => void totalsByQuote.set(quoteId, total),
	/** Undefined for users who may not see prices. */
	get: (quoteId: string): number | undefined => totalsByQuote.get(quoteId) ?? undefined,
};

/** Whether the quote's total has changed. False if one of the two is unknown. */
export const hasTotalChanged = (before: Total, now: Total): now is number =>
	typeof before === "number" && typeof now === "number" && toCents(before) !== toCents(now);
