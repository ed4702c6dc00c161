/** In percent. */
export function calculateWidth(total: number, current: number): number {
	if (total <= 0) return 0;
	return current >= total ? 100 : (Math.max(0, current) / total) * 100;
}
