import { pause } from "@/utils/pause";

/** For the save to arrive, and for one that began at the same moment. */
const PAUSES = [2000, 4000, 8000, 16_000];

/** Whoever saves once more a moment later isn't somebody else. */
const own = new Set<string>();

/** Whether it was saved here. It may have arrived without an answer. */
export const isOwnText = (text: string): boolean => own.has(text);

interface SavedText {
	/** What stood there before the save. */
	before: string;
	mine: string;
	/** Nothing while the service can't be asked. */
	fetchText: () => Promise<string | undefined>;
}

/**
 * Two people who save at the same moment both find the old text, and the later save takes the other one's place.
 * Looks a little later, and answers the text that stands there instead of the saved one, if any.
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
