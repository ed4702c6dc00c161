/** The next full half hour, say, counted in UTC; an instant that is one already stays. */
export function roundUpToNearestMinutes(date: Date, minutes: number): Date {
	const step = minutes * 60_000;
	return new Date(Math.ceil(date.getTime() / step) * step);
}
