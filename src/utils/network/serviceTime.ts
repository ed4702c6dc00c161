import { CLOCK_CORRECTION_KEY, keep, storage } from "../storage";

/** How far the service's clock is ahead of the phone's, in milliseconds. Until it has answered, what is kept counts. */
let ahead: number | undefined;

/** Now, to the second, by the clock that dates the service's records: a phone's may be hours off. */
export const serviceNow = (): Date => new Date(Date.now() + (ahead ?? wrongBy()));

/** Less than that is no wrong clock: it differs with each answer, and no start may lie before the last end. */
const WRONG = 2 * 60_000;

/** Of a phone whose clock was set by hand; kept for starts without a network. */
interface Correction {
	by: number;
	/** When it was learnt, by the phone's clock. */
	learntAt: number;
}
let correction: Correction | undefined | null = null;

const isAlike = (one: number, other: number) => Math.abs(one - other) < WRONG;

function correct(by: number): void {
	correction = by ? { by, learntAt: Date.now() } : undefined;
	if (correction) keep(CLOCK_CORRECTION_KEY, correction);
	else storage.remove(CLOCK_CORRECTION_KEY);
}

/** Jumps when somebody sets the phone's clock, and drifts on while the phone sleeps. */
const sinceStart = () => Date.now() - performance.now();
let begun = sinceStart();

/** How wrong the phone's clock is. Somebody may have put it right while the service couldn't be heard. */
function wrongBy(): number {
	if (correction === null) correction = storage.readObject(CLOCK_CORRECTION_KEY);
	if (!correction) return 0;
	const moved = sinceStart() - begun;
	begun += moved;
	const isPutBack = moved < -WRONG || Date.now() < correction.learntAt - WRONG;
	if (isPutBack || isAlike(moved, correction.by)) correct(0);
	return correction?.by ?? 0;
}

/** A locked phone reads an answer when it wakes, hours after it was dated. */
const TOO_LATE = 30_000;

/** Learns the time from an answer, which was dated after it had been asked for, and in whole seconds. */
export function noteServiceTime(answer: Response | undefined, askedAt: number): void {
	const date = Date.parse(answer?.headers?.get("date") ?? "");
	const now = Date.now();
	if (!date || now - askedAt > TOO_LATE) return;
	const known = ahead ?? wrongBy();
	// What agrees with it stays: time that jumps with each answer can't be measured by.
	const isConfirmed = now + known >= date && askedAt + known < date + 1000;
	ahead = isConfirmed ? known : date - now;
	if (!isAlike(ahead, wrongBy())) {
		begun = sinceStart();
		correct(isAlike(ahead, 0) ? 0 : ahead);
	}
}

/** The time of a tap, and what running clocks count by: the phone's own unless that is minutes off. */
export const rightNow = (): Date => new Date(Date.now() + wrongBy());
