import { secrets } from "@/platform/secrets";
import { recordError } from "@/utils/logging";
import { logFlowIf, profileFlow, startProfilingFlow } from "@/utils/profiling";
import { SECRETS_PLACE_KEY, signedInOwner, storage } from "@/utils/storage";

export const ACCESS_TOKEN_KEY = "@accessToken";
export const REFRESH_TOKEN_KEY = "@refreshToken";

const WRITE_WINDOW = 1000;
const MIGRATION = "KEYCHAIN_MIGRATE_CREDENTIALS";

interface WaitingWrite {
	timer: ReturnType<typeof setTimeout>;
	/** Everybody whose write came within the window; only the last value is stored. */
	release: ((outcome: Promise<void>) => void)[];
}
const waiting = new Map<string, WaitingWrite>();
const reads = new Map<string, Promise<string | false>>();
const changes = new Map<string, Promise<unknown>>();

/** There are two places for each secret, so that those of the next sign-in are whole before the present ones go. */
const place = (): string => storage.readString(SECRETS_PLACE_KEY) ?? "";
const entryOf = (key: string): string => key + place();

/** The phone's store is slow and each change of it takes several steps, so one runs after the other. */
function inTurn(entry: string, change: () => Promise<void>): Promise<void> {
	const mine = (changes.get(entry) ?? Promise.resolve()).then(change);
	changes.set(
		entry,
		mine.catch(() => undefined),
	);
	return mine;
}

/** Writes an entry anew, in the phone's present storage. What stands there counts, not what was read before. */
const migrate = (entry: string): Promise<void> =>
	inTurn(entry, async () => {
		startProfilingFlow(MIGRATION);
		try {
			const secret = await secrets.read(entry);
			if (secret) await secrets.write(entry, secret);
			profileFlow(MIGRATION, "SUCCESS");
		} catch (error) {
			recordError(error, {
				componentStack: `Key: ${entry}, Context: keychain._executeLegacyMigration, Stack: ${(error as Error)?.stack}`,
			});
			profileFlow(MIGRATION, "FAILURE");
		}
		logFlowIf(true, MIGRATION);
	});

/** The stored secret; false when there is none or it can't be read now. */
export function getFromKeychain(key: string): Promise<string | false> {
	const entry = entryOf(key);
	const running = reads.get(entry);
	if (running) return running;
	const read = (async () => {
		try {
			return (await secrets.read(entry, () => migrate(entry))) || false;
		} catch (error) {
			recordError(error);
			// A phone that was restarted refuses until it is unlocked; the entry is still good then.
			if (secrets.isDamaged(error)) await secrets.remove(entry).catch(() => undefined);
			return false;
		} finally {
			reads.delete(entry);
		}
	})();
	reads.set(entry, read);
	return read;
}

function cancelWaiting(entry: string, outcome: Promise<void>): void {
	const cancelled = waiting.get(entry);
	clearTimeout(cancelled?.timer);
	waiting.delete(entry);
	for (const release of cancelled?.release ?? []) release(outcome);
}

function write(entry: string, value: string): Promise<void> {
	const written = inTurn(entry, async () => {
		if (!value) return secrets.remove(entry);
		// Not the shared read, which may have begun before the entry was last changed.
		const stored = await secrets.read(entry).catch(() => undefined);
		if (stored !== value) await secrets.write(entry, value);
	});
	cancelWaiting(entry, written);
	return written;
}

function clear(entry: string): Promise<void> {
	const cleared = inTurn(entry, () => secrets.remove(entry));
	cancelWaiting(entry, cleared);
	return cleared;
}

/**
 * Stores secrets at once. Those of somebody who is signed in count, and stay, until the returned function is called:
 * then the new ones take their place, in one step.
 */
export async function writeAllToKeychain(values: Record<string, string>): Promise<() => void> {
	const before = place();
	const next = signedInOwner() && !before ? "2" : "";
	const entries = Object.entries(values);
	await Promise.all(entries.map(([key, value]) => write(key + next, value)));
	return () => {
		if (next === before) return;
		storage.write(SECRETS_PLACE_KEY, next);
		for (const [key] of entries) clear(key + before).catch(recordError);
	};
}

/** Stores a secret a second after the last request for its key, and resolves then. */
export function saveToKeychain(key: string, value: string): Promise<void> {
	const entry = entryOf(key);
	const earlier = waiting.get(entry);
	clearTimeout(earlier?.timer);
	return new Promise((resolve) => {
		waiting.set(entry, {
			// A failure reaches those who wait.
			timer: setTimeout(() => write(entry, value).catch(() => undefined), WRITE_WINDOW),
			release: [...(earlier?.release ?? []), resolve],
		});
	});
}

/** Deletes the entry at once, and whatever was about to be written there. */
export const clearFromKeychain = (key: string): Promise<void> => clear(entryOf(key));

/** Deletes all that the app has stored. Never fails. */
export async function resetAllCredentialsInKeychain(): Promise<void> {
	try {
		for (const entry of await secrets.keys()) await clear(entry);
	} catch (error) {
		recordError(error, {
			componentStack: `Keychain.resetAllCredentialsInKeychain, Stack: ${(error as Error)?.stack}`,
		});
	}
}
