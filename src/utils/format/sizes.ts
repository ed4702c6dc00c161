/** "1.50", without the unit. */
export const humanBytesToMb = (bytes: number, decimals = 2): string =>
	(bytes / 1_000_000 + Number.EPSILON).toFixed(decimals);
