import { inTime } from "@/utils/inTime";
import { pause } from "@/utils/pause";
import { kv } from "../kv";
import { redact } from "./redact";

const KEY = "lastWords";
/** How long an app that fails at each start lives on, and how long a report takes to leave the script. */
const PATIENCE = 5000;
const DELIVERY = 500;

interface LastWords {
	error: unknown;
	at: string;
}

/** The error that ended the app at its last start, before anybody was told. */
export function readLastWords(): LastWords | undefined {
	try {
		return JSON.parse(kv.read(KEY) ?? "null") ?? undefined;
	} catch {
		return undefined;
	}
}

/**
 * Keeps an error that ends the app before the services are `told` of errors, for the next start to report. If the last
 * start ended like that too, the app lives until they have been: else nobody would ever hear of one that always fails.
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
				// The phone is full, or its store is what has failed.
			}
			if (last) await inTime(delivered, PATIENCE).catch(() => undefined);
		}
		end(error, isFatal);
	});
}
