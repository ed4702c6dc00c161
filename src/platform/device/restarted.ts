import { kv } from "../kv";

const NOTE = "@restarted";

/** For the script that comes after this one. */
export const noteRestart = (): void => kv.write(NOTE, "true");

/** The script goes on after all. */
export const forgetRestart = (): void => kv.remove(NOTE);

function takeNote(): boolean {
	try {
		const isThere = kv.read(NOTE) !== null;
		if (isThere) kv.remove(NOTE);
		return isThere;
	} catch {
		// Before the phone is first unlocked.
		return false;
	}
}

/**
 * The app has started its script anew. Phones hand to it the link, message or shortcut that had started the old
 * one, which has done all that.
 */
export const isRestarted = takeNote();
