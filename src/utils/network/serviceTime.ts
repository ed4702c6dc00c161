import { CLOCK_CORRECTION_KEY, storage, storeEssential } from "../storage";

/** The service's clock minus the phone's, in ms. Until the first answer, the stored correction is used. */
let ahead: number | undefined;

/** Now, to the second, by the clock that dates the service's records. The phone's may be hours off. */
export const serviceNow = (): Date => new Date(Date.now() + (ahead ?? wrongBy()));

/** Smaller differences aren't corrected: they vary, and a correction could put a start before the last end. */
const WRONG = 2 * 60_000;

/** The error of a clock that the user has set by hand. Stored for starts without a network. */
interface Correction {
	by: number;
	/** When the error was measured, by the phone's clock. */
	learntAt: number;
}
let correction: Correction | undefined | null = null;

const isAlike = (one: number, other: number) => Math.abs(one - other) < WRONG;

function correct(by: number): void {
	correction = by ? { by, learntAt: Date.now() } : undefined;
	if (correction) storeEssential(CLOCK_CORRECTION_KEY, correction);
	else storage.remove(CLOCK_CORRECTION_KEY);
}

/** The app's start by the phone's clock. Jumps when that clock is set, and drifts while the phone sleeps. */
const sinceStart = () => Date.now() - performance.now();
let begun = sinceStart();

/** How far the phone's clock is off. The user may have corrected it while the phone was offline. */
function wrongBy(): number {
	if (correction === null) correction = storage.readObject(CLOCK_CORRECTION_KEY);
	if (!correction) return 0;
	const moved = sinceStart() - begun;
	begun += moved;
	const isPutBack = moved < -WRONG || Date.now() < correction.learntAt - WRONG;
	if (isPutBack || isAlike(moved, correction.by)) correct(0);
	return correction?.by ?? 0;
}

/** A locked phone may read an answer hours after it was dated. */
const TOO_LATE = 30_000;

/** Learns the time from an answer's `Date`, which has whole seconds and lies between the request and now. */
export function updateServiceTime(answer: Response | undefined, askedAt: number): void {
	const date = Date.parse(answer?.headers?.get("date") ?? "");
	const now = Date.now();
	if (!date || now - askedAt > TOO_LATE) return;
	const known = ahead ?? wrongBy();
	// Keeps the known difference if the answer agrees with it, so that the time doesn't jump.
	const isConfirmed = now + known >= date && askedAt + known < date + 1000;
	ahead = isConfirmed ? known : date - now;
	if (!isAlike(ahead, wrongBy())) {
		begun = sinceStart();
		correct(isAlike(ahead, 0) ? 0 : ahead);
	}
}

/** The time for taps and running timers: the phone's own clock, corrected if it is minutes off. */
export const correctedNow = (): Date => new Date(Date.now() + wrongBy());
