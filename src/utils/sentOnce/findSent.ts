import { inTime } from "@/utils/inTime";
import { pause } from "@/utils/pause";
import { whileChecking } from "./checking";
import { times } from "./times";

/*
 * The one rule for all that must not happen twice: payments, transfers, cards, new records.
 *
 * 1. Without a network nothing is sent, and that is said at once; so is a refusal.
 * 2. What was there before is known before anything is sent (`insist`).
 * 3. No answer is no failure. The service may be working on it still: it is looked for until it is found.
 * 4. "It wasn't made" is said only after a look that was answered once it must have arrived.
 * 5. Without such a look nobody knows, and the next attempt begins with one.
 */

/** What became of something that was sent. */
export type Trace<Found> =
	{ type: "found"; found: Found } | { type: "absent" } | { type: "unclear" };

interface Search {
	/** When it was sent, by the phone's clock, in milliseconds. */
	sentAt: number;
	/** The service has had its last word on it, so that one answered look is enough. */
	isAnswered?: boolean;
	/** Nobody waits for it. */
	isQuiet?: boolean;
}

/** Finds out what became of something without an answer. `look` asks the service anew. Never rejects. */
export function findSent<Found>(
	{ sentAt, isAnswered = false, isQuiet = false }: Search,
	look: () => Promise<Found | null | undefined | false>,
): Promise<Trace<Found>> {
	let begun = Date.now();
	// A phone's clock may have been put back since.
	const arrivesBy = Math.min(sentAt, begun) + times.arrival;
	/** Who leaves the app, be it to look for a better line, stops it: nothing was looked for meanwhile. */
	const awake = async <Value>(step: Promise<Value>, longest: number): Promise<Value> => {
		const at = Date.now();
		const value = await step;
		begun += Math.max(0, Date.now() - at - longest);
		return value;
	};
	const search = async (): Promise<Trace<Found>> => {
		for (let wait = 0; ; wait = Math.min(wait * 2 || times.firstPause, times.longestPause)) {
			const left = begun + times.patience - Date.now();
			if (left < 2 * times.firstPause) return { type: "unclear" };
			const untilArrival = arrivesBy - Date.now();
			const next = Math.min(wait, left - times.firstPause);
			const rest = untilArrival > 0 ? Math.min(next, untilArrival) : next;
			if (wait) await awake(pause(rest), rest);
			const isLast = isAnswered || Date.now() >= arrivesBy;
			const limit = Math.min(times.look, begun + times.patience - Date.now());
			const looked = inTime(look(), limit).then(
				(found) => ({ found }),
				() => undefined,
			);
			const answer = await awake(looked, limit);
			if (answer?.found) return { type: "found", found: answer.found };
			if (answer && isLast) return { type: "absent" };
		}
	};
	return isQuiet ? search() : whileChecking(search);
}

/** Ends once something that was sent can no longer arrive, and change what is sent now. */
export const arrivalOf = (sentAt: number): Promise<void> =>
	whileChecking(() => pause(Math.min(sentAt - Date.now(), 0) + times.arrival));

/** Whoever wanted to send something has left: `ask` fails with it to end the asking. */
export class GivenUp extends Error {}

/** Asks again by itself for what has to be known before anything is sent. */
export async function insist<Value>(ask: () => Promise<Value>): Promise<Value> {
	const begun = Date.now();
	for (let wait = times.firstPause; ; wait *= 2) {
		try {
			return await inTime(ask(), times.look);
		} catch (error) {
			const isOver = Date.now() - begun + wait > times.firstPause * 10;
			if (isOver || error instanceof GivenUp) throw error;
			await pause(wait);
		}
	}
}
