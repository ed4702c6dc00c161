/** In whole percent; from nothing to something is 100. */
export function computePercentChange(current: number, previous: number): number {
	if (previous === 0) return current === 0 ? 0 : 100;
	return Math.round(((current - previous) / previous) * 100);
}
