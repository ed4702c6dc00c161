import { secrets } from "@/platform/secrets";
import { recordError } from "@/utils/logging";

export const ACCESS_TOKEN_KEY = "@accessToken";
export const REFRESH_TOKEN_KEY = "@refreshToken";

const WRITE_WINDOW = 1000;

interface WaitingWrite {
	timer: ReturnType<typeof setTimeout>;
	/** Everybody whose write came within the window; only the last value is stored. */
	release: ((outcome: Promise<void>) => void)[];
}
const waiting = new Map<string, WaitingWrite>();
const reads = new Map<string, Promise<string | false>>();
const changes = new Map<string, Promise<unknown>>();

/** The phone's store is slow and each change of it takes several steps, so one runs after the other. */
function inTurn(key: string, change: () => Promise<void>): Promise<void> {
	const mine = (changes.get(key) ?? Promise.resolve()).then(change);
	changes.set(
		key,
		mine.catch(() => undefined),
	);
	return mine;
}

/** The stored secret; false when there is none or it can't be read now. */
export function getFromKeychain(key: string): Promise<string | false> {
	const running = reads.get(key);
	if (running) return running;
	const read = (async () => {
		try {
			return (await secrets.read(key)) || false;
		} catch (error) {
			recordError(error);
			// A phone that was restarted refuses until it is unlocked; the entry is still good then.
			if (secrets.isDamaged(error)) await secrets.remove(key).catch(() => undefined);
			return false;
		} finally {
			reads.delete(key);
		}
	})();
	reads.set(key, read);
	return read;
}

function cancelWaiting(key: string, outcome: Promise<void>): void {
	const cancelled = waiting.get(key);
	clearTimeout(cancelled?.timer);
	waiting.delete(key);
	for (const release of cancelled?.release ?? []) release(outcome);
}

/** Stores a secret at once; an empty one deletes the entry. */
export function writeToKeychain(key: string, value: string): Promise<void> {
	const written = inTurn(key, async () => {
		if (!value) return secrets.remove(key);
		// Not the shared read, which may have begun before the entry was last changed.
		const stored = await secrets.read(key).catch(() => undefined);
		if (stored !== value) await secrets.write(key, value);
	});
	cancelWaiting(key, written);
	return written;
}

/** Stores a secret a second after the last request for its key, and resolves then. */
export function saveToKeychain(key: string, value: string): Promise<void> {
	const earlier = waiting.get(key);
	clearTimeout(earlier?.timer);
	return new Promise((resolve) => {
		waiting.set(key, {
			// A failure reaches those who wait.
			timer: setTimeout(() => writeToKeychain(key, value).catch(() => undefined), WRITE_WINDOW),
			release: [...(earlier?.release ?? []), resolve],
		});
	});
}

/** Deletes the entry at once, and whatever was about to be written there. */
export function clearFromKeychain(key: string): Promise<void> {
	const cleared = inTurn(key, () => secrets.remove(key));
	cancelWaiting(key, cleared);
	return cleared;
}

/** Deletes all that the app has stored. Never fails. */
export async function resetAllCredentialsInKeychain(): Promise<void> {
	try {
		for (const key of await secrets.keys()) await clearFromKeychain(key);
	} catch (error) {
		recordError(error, {
			componentStack: `Keychain.resetAllCredentialsInKeychain, Stack: ${(error as Error)?.stack}`,
		});
	}
}
