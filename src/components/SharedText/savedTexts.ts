import { pause } from "@/utils/pause";

/** Enough time for this save to arrive, and for another one that began at the same moment. */
const CHECK_DELAYS_MS = [2000, 4000, 8000, 16_000];

/** The texts that were saved on this phone: when the user saves again, the earlier one isn't another user's. */
const ownTextKeys = new Set<string>();
/** An empty text says nothing about whose it is, so it counts together with the one that it replaced. */
const toKey = (text: string, textBefore: string) => text || `(removed) ${textBefore}`;

/** Whether the text was saved on this phone instead of `textBefore`, even if the answer got lost. */
export const isOwnText = (text: string, textBefore: string): boolean =>
	ownTextKeys.has(toKey(text, textBefore));

interface SavedText {
	/** The text before the save. */
	textBefore: string;
	myText: string;
	/** Resolves with undefined if the service can't be reached. */
	fetchText: () => Promise<string | undefined>;
}

/**
 * If two users save at the same moment, both have seen the old text, and the later save replaces the other one.
 * Checks a little later, and resolves with the text that has replaced the saved one, if any.
 */
export async function findReplacement({ textBefore, myText, fetchText }: SavedText) {
	ownTextKeys.add(toKey(myText, textBefore));
	for (const delay of CHECK_DELAYS_MS) {
		await pause(delay);
		const currentText = await fetchText().catch(() => undefined);
		if (currentText === undefined || currentText === textBefore) continue;
		return isOwnText(currentText, textBefore) ? undefined : currentText;
	}
	return undefined;
}
