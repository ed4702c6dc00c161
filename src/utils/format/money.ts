type Amount = number | string | null | undefined;

/** A whole number of cents, for comparing amounts. */
export const toCents = (amount: number | null | undefined): number =>
	Math.round((amount ?? 0) * 100);

/** Rounds an amount to cents, the same way as every total. */
export const roundToCents = (amount: number): number => Number(amount.toFixed(2));

const withoutDecimals = new Intl.NumberFormat("en-US", { maximumFractionDigits: 0 });
const oneDecimal = new Intl.NumberFormat("en-US", { maximumFractionDigits: 1, useGrouping: false });
const plain = new Intl.NumberFormat("en-US", { maximumFractionDigits: 0, useGrouping: false });

/** "1,234.50". Rounded like every total: `Intl` would write 1.005 as 1.01 beside a total of 1.00. */
function withDecimals(value: number, decimals = 2): string {
	const [whole = "", cents] = value.toFixed(decimals).split(".");
	return `${whole.replace(/\B(?=(\d{3})+$)/g, ",")}.${cents}`;
}

/** The maximum number of decimals. Only computed prices, e.g. a third of an amount, would have more. */
const FINEST_PRICE = 4;

const isMissing = (amount: Amount): amount is null | undefined | "" =>
	amount == null || amount === "" || Number.isNaN(Number(amount));

/** "-$1,234.50"; undefined for a missing amount. */
export function currencyFormat(symbol: string, amount: Amount, showCents = true) {
	if (isMissing(amount)) return undefined;
	const value = Math.abs(Number(amount));
	const digits = showCents ? withDecimals(value) : withoutDecimals.format(value);
	return `${Number(amount) < 0 ? "-" : ""}${symbol}${digits}`;
}

/** "$12.345": a unit price with all its decimals, but at least two; undefined for a missing price. */
export function unitPriceFormat(symbol: string, price: Amount) {
	if (isMissing(price)) return undefined;
	const value = Math.abs(Number(price));
	const [, decimals = ""] = String(Number(value.toFixed(FINEST_PRICE))).split(".");
	const digits = withDecimals(value, Math.max(2, decimals.length));
	return `${Number(price) < 0 ? "-" : ""}${symbol}${digits}`;
}

const units = [
	[1e9, "B"],
	[1e6, "M"],
	[1e3, "k"],
] as const;

/** "$1.5k"; undefined for a missing amount. */
export function abbreviatedCurrencyFormat(symbol: string, amount: Amount) {
	if (isMissing(amount)) return undefined;
	const value = Math.abs(Number(amount));
	const [size, letter] = units.find(([from]) => value >= from) ?? [];
	const digits = size ? `${oneDecimal.format(value / size)}${letter}` : plain.format(value);
	return `${Number(amount) < 0 ? "-" : ""}${symbol}${digits}`;
}
