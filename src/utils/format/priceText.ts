/** Writes a price with two decimals, unless it has more. */
export function toPriceText<Price extends number | null | undefined>(price: Price): string | Price {
	if (price === null || price === undefined) return price;
	const text = price.toFixed(2);
	return Number(text) === price ? text : price;
}
