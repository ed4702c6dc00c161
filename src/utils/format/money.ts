type Amount = number | string | null | undefined;

const withDecimals = new Intl.NumberFormat("en-US", {
	minimumFractionDigits: 2,
	maximumFractionDigits: 2,
});
const withoutDecimals = new Intl.NumberFormat("en-US", { maximumFractionDigits: 0 });
const oneDecimal = new Intl.NumberFormat("en-US", { maximumFractionDigits: 1, useGrouping: false });
const plain = new Intl.NumberFormat("en-US", { maximumFractionDigits: 0, useGrouping: false });

const isMissing = (amount: Amount): amount is null | undefined | "" =>
	amount == null || amount === "" || Number.isNaN(Number(amount));

/** "-$1,234.50"; nothing for a missing amount. */
export function currencyFormat(symbol: string, amount: Amount, showCents = true) {
	if (isMissing(amount)) return undefined;
	const digits = (showCents ? withDecimals : withoutDecimals).format(Math.abs(Number(amount)));
	return `${Number(amount) < 0 ? "-" : ""}${symbol}${digits}`;
}

const units = [
	[1e9, "B"],
	[1e6, "M"],
	[1e3, "k"],
] as const;

/** "$1.5k"; nothing for a missing amount. */
export function abbreviatedCurrencyFormat(symbol: string, amount: Amount) {
	if (isMissing(amount)) return undefined;
	const value = Math.abs(Number(amount));
	const [size, letter] = units.find(([from]) => value >= from) ?? [];
	const digits = size ? `${oneDecimal.format(value / size)}${letter}` : plain.format(value);
	return `${Number(amount) < 0 ? "-" : ""}${symbol}${digits}`;
}
