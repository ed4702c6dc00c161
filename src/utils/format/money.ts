type Amount = number | string | null | undefined;

/** A whole number of cents, for comparing amounts. */
export const toCents = (amount: number | null | undefined): number =>
	Math.round((amount ?? 0) * 100);

/** Rounds an amount to cents, the same way as every total. */
export const roundToCents = (amount: number): number => Number(amount.toFixed(2));

const wholeFormat = new Intl.NumberFormat("en-US", { maximumFractionDigits: 0 });
const oneDecimalFormat = new Intl.NumberFormat("en-US", {
	maximumFractionDigits: 1,
	useGrouping: false,
});
const ungroupedWholeFormat = new Intl.NumberFormat("en-US", {
	maximumFractionDigits: 0,
	useGrouping: false,
});

/** "1,234.50". Rounded like every total: `Intl` would write 1.005 as 1.01 beside a total of 1.00. */
function formatWithDecimals(value: number, decimals = 2): string {
	const [whole = "", fraction] = value.toFixed(decimals).split(".");
	return `${whole.replace(/\B(?=(\d{3})+$)/g, ",")}.${fraction}`;
}

/** Only computed prices, e.g. a third of an amount, would have more. */
const MAX_PRICE_DECIMALS = 4;

const isMissing = (amount: Amount): amount is null | undefined | "" =>
	amount == null || amount === "" || Number.isNaN(Number(amount));

/** "-$1,234.50"; undefined for a missing amount. */
export function currencyFormat(symbol: string, amount: Amount, showCents = true) {
	if (isMissing(amount)) return undefined;
	const value = Math.abs(Number(amount));
	const digits = showCents ? formatWithDecimals(value) : wholeFormat.format(value);
	return `${Number(amount) < 0 ? "-" : ""}${symbol}${digits}`;
}

/** "$12.345": a unit price with all its decimals, but at least two; undefined for a missing price. */
export function unitPriceFormat(symbol: string, price: Amount) {
	if (isMissing(price)) return undefined;
	const value = Math.abs(Number(price));
	const [, decimals = ""] = String(Number(value.toFixed(MAX_PRICE_DECIMALS))).split(".");
	const digits = formatWithDecimals(value, Math.max(2, decimals.length));
	return `${Number(price) < 0 ? "-" : ""}${symbol}${digits}`;
}

const units = [
	{ size: 1e9, letter: "B" },
	{ size: 1e6, letter: "M" },
	{ size: 1e3, letter: "k" },
];

/** "$1.5k"; undefined for a missing amount. */
export function abbreviatedCurrencyFormat(symbol: string, amount: Amount) {
	if (isMissing(amount)) return undefined;
	const value = Math.abs(Number(amount));
	const unit = units.find(({ size }) => value >= size);
	const digits = unit
		? oneDecimalFormat.format(value / unit.size) + unit.letter
		: ungroupedWholeFormat.format(value);
	return `${Number(amount) < 0 ? "-" : ""}${symbol}${digits}`;
}
