import { inTime } from "@/utils/inTime";
import { pause } from "@/utils/pause";
import { LAST_WORDS_KEY as KEY } from "@/utils/storage/keys";
import { kv } from "../kv";
import { redact } from "./redact";

/** How long a crashing app waits for the services, and how long a report takes to be sent, in milliseconds. */
const PATIENCE = 5000;
const DELIVERY = 500;

interface LastWords {
	error: unknown;
	at: string;
}

/** The error that crashed the app at its last start before it could be reported. */
export function readLastWords(): LastWords | undefined {
	try {
		return JSON.parse(kv.read(KEY) ?? "null") ?? undefined;
	} catch {
		return undefined;
	}
}

/**
 * Stores an error that crashes the app before the services have started (`told`), so that the next start can
 * report it. If the last start crashed like that too, the crash is delayed until the error has been reported:
 * otherwise an app that crashes at each start would never report it.
 */
export function keepLastWords(told: Promise<unknown>, last: LastWords | undefined): void {
	const end = ErrorUtils.getGlobalHandler();
	let isTold = false;
	let isEnding = false;
	const delivered = told.then(
		async () => {
			isTold = true;
			if (last && !isEnding) kv.remove(KEY);
			await pause(DELIVERY);
		},
		() => undefined,
	);
	ErrorUtils.setGlobalHandler(async (error, isFatal) => {
		if (isFatal && !isTold && !isEnding) {
			isEnding = true;
			try {
				kv.write(KEY, JSON.stringify({ error: redact(error), at: new Date().toISOString() }));
			} catch {
				// The storage is full, or is itself the cause of the error.
			}
			if (last) await inTime(delivered, PATIENCE).catch(() => undefined);
		}
		end(error, isFatal);
	});
}
