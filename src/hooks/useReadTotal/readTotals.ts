import { toCents } from "@/utils/format";

type Total = number | null | undefined;

/** By quote. */
const read = new Map<string, Total>();

/**
 * The total of a quote that the person has read last: on its screen as he pressed a button, above a signature, or
 * in a question. Two people work at one quote, so whatever approves or bills it means this sum and no other one.
 */
export const readTotals = {
	note: (quoteId: string, total: Total): void => void read.set(quoteId, total),
	/** None for whoever may see no prices. */
	of: (quoteId: string): number | undefined => read.get(quoteId) ?? undefined,
};

/** Whether the quote comes to something else by now. Where one of the two isn't known, nothing is said of it. */
export const isOtherTotal = (before: Total, now: Total): now is number =>
	typeof before === "number" && typeof now === "number" && toCents(before) !== toCents(now);
