import { pause } from "@/utils/pause";
import { EARLY_CRASH_KEY } from "@/utils/storage/keys";
import { withTimeout } from "@/utils/withTimeout";
import { kv } from "../kv";
import { redact } from "./redact";

/** How long a crashing app waits until the previous crash has been reported. */
const REPORTING_TIMEOUT_MS = 5000;
/** How long the services take to send a report. */
const SENDING_MS = 500;

interface EarlyCrash {
	error: unknown;
	at: string;
}

/** The error that crashed the app at its last start before it could be reported. */
export function readEarlyCrash(): EarlyCrash | undefined {
	try {
		return JSON.parse(kv.read(EARLY_CRASH_KEY) ?? "null") ?? undefined;
	} catch {
		return undefined;
	}
}

/**
 * Stores an error that crashes the app before the services have started (`servicesStart`), so that the next start can
 * report it. If the last start crashed like that too, the crash is delayed until the error has been reported:
 * otherwise an app that crashes at each start would never report it.
 */
export function storeEarlyCrashes(
	servicesStart: Promise<unknown>,
	previousCrash: EarlyCrash | undefined,
): void {
	const defaultHandler = ErrorUtils.getGlobalHandler();
	let haveServicesStarted = false;
	let isCrashing = false;
	const reportDelivery = servicesStart.then(
		async () => {
			haveServicesStarted = true;
			if (previousCrash && !isCrashing) kv.remove(EARLY_CRASH_KEY);
			await pause(SENDING_MS);
		},
		() => undefined,
	);
	ErrorUtils.setGlobalHandler(async (error, isFatal) => {
		if (isFatal && !haveServicesStarted && !isCrashing) {
			isCrashing = true;
			try {
				kv.write(
					EARLY_CRASH_KEY,
					JSON.stringify({ error: redact(error), at: new Date().toISOString() }),
				);
			} catch {
				// The storage is full, or is itself the cause of the error.
			}
			if (previousCrash)
				await withTimeout(reportDelivery, REPORTING_TIMEOUT_MS).catch(() => undefined);
		}
		defaultHandler(error, isFatal);
	});
}
