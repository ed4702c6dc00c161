import { kv } from "../kv";

const RESTART_KEY = "@restarted";

/** Tells the next script that the app restarted it. */
export const markRestart = (): void => kv.write(RESTART_KEY, "true");

/** The restart has failed: this script goes on. */
export const removeRestartMark = (): void => kv.remove(RESTART_KEY);

function readAndRemoveMark(): boolean {
	try {
		const hasMark = kv.read(RESTART_KEY) !== null;
		if (hasMark) kv.remove(RESTART_KEY);
		return hasMark;
	} catch {
		// The store can't be read before the phone is first unlocked.
		return false;
	}
}

/**
 * Whether the app has restarted its script. Phones then deliver the link, message or shortcut again that had
 * launched the app, although it has been handled.
 */
export const isRestarted = readAndRemoveMark();
