import { pause } from "@/utils/pause";

/** Enough time for this save to arrive, and for another one that began at the same moment. */
const PAUSES = [2000, 4000, 8000, 16_000];

/** The texts that were saved on this phone: when the user saves again, the earlier one isn't another user's. */
const own = new Set<string>();

/** Whether the text was saved on this phone, even if the answer got lost. */
export const isOwnText = (text: string): boolean => own.has(text);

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
	own.add(mine);
	for (const time of PAUSES) {
		await pause(time);
		const now = await fetchText().catch(() => undefined);
		if (now === undefined || now === before) continue;
		return own.has(now) ? undefined : now;
	}
	return undefined;
}
