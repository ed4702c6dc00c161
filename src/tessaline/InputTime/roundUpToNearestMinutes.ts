/** Rounds up to a multiple of `minutes`, e.g. the next half hour, in UTC. An exact multiple stays. */
export function roundUpToNearestMinutes(date: Date, minutes: number): Date {
	const stepMs = minutes * 60_000;
	return new Date(Math.ceil(date.getTime() / stepMs) * stepMs);
}
