import { kv } from "../kv";

const NOTE = "@restarted";

/** Tells the next script that the app restarted it. */
export const noteRestart = (): void => kv.write(NOTE, "true");

/** The restart has failed: this script goes on. */
export const forgetRestart = (): void => kv.remove(NOTE);

function takeNote(): boolean {
	try {
		const isThere = kv.read(NOTE) !== null;
		if (isThere) kv.remove(NOTE);
		return isThere;
	} catch {
		// The store can't be read before the phone is first unlocked.
		return false;
	}
}

/**
 * Whether the app has restarted its script. Phones then deliver the link, message or shortcut again that had
 * launched the app, although it has been handled.
 */
export const isRestarted = takeNote();
