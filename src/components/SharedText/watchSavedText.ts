import { pause } from "@/utils/pause";

/** Enough time for this save to arrive, and for another one that began at the same moment. */
const PAUSES = [2000, 4000, 8000, 16_000];

/** The texts that were saved on this phone: when the user saves again, the earlier one isn't another user's. */
const own = new Set<string>();
/** An empty text says nothing about whose it is, so it counts together with the one that it replaced. */
const markOf = (text: string, before: string) => text || `(removed) ${before}`;

/** Whether the text was saved on this phone instead of `before`, even if the answer got lost. */
export const isOwnText = (text: string, before: string): boolean => own.has(markOf(text, before));

interface SavedText {
	/** The text before the save. */
	before: string;
	mine: string;
	/** Resolves with undefined if the service can't be reached. */
	fetchText: () => Promise<string | undefined>;
}

/**
 * If two users save at the same moment, both have seen the old text, and the later save replaces the other one.
 * Checks a little later, and resolves with the text that has replaced the saved one, if any.
 */
export async function watchSavedText({ before, mine, fetchText }: SavedText) {
	own.add(markOf(mine, before));
	for (const time of PAUSES) {
		await pause(time);
		const now = await fetchText().catch(() => undefined);
		if (now === undefined || now === before) continue;
		return isOwnText(now, before) ? undefined : now;
	}
	return undefined;
}
