const MINUTE_MS = 60_000;

/** Rounds up to the next half hour on the phone's clock. */
export function getNextHalfHour(from: Date = new Date()): Date {
	const roundedToSecond = Math.round(+from / 1000) * 1000;
	const nextHalfHour = new Date(Math.ceil(roundedToSecond / MINUTE_MS) * MINUTE_MS);
	nextHalfHour.setMinutes(Math.ceil(nextHalfHour.getMinutes() / 30) * 30);
	return nextHalfHour;
}
