import type { FloatSeparators } from "../context";
import { findPoint, readNumber } from "../InputNumber";

/** Shown before amounts until the account's symbol is known. */
export const DEFAULT_CURRENCY_SYMBOL = "$";

/** The format of an amount in the form. */
export const NUMBER_VALIDATION_REGEX = /^[-+]?(\d+(\.\d*)?|\.\d+)$/;

export interface AmountRules {
	separators: FloatSeparators;
	/** The maximum number of whole digits. */
	maxLength: number;
	maxDecimalPlaces: number;
}

/** The text in the field and the form's value. Both are always the same amount. */
export interface TypedAmount {
	text: string;
	value: string;
	/**
	 * What was typed, with no other signs than the user's own. The next key may change their meaning: "1,50" is one and a
	 * half, "1,500" is fifteen hundred.
	 */
	written?: string;
}

/** Characters that copied amounts may contain, as in "$1,234.50". */
const notFigures = /[\s$€£]/g;

export const isValidNumber = (text: string) => NUMBER_VALIDATION_REGEX.test(text);

export const convertToNumber = (text: string) => (isValidNumber(text) ? Number(text) : Number.NaN);

export const limitInputWholeDigits = (digits: string, maxLength: number) =>
	digits.replace(/^0+(?=\d)/, "").slice(0, maxLength);

/** Splits an amount into its sign, its whole digits, and its decimals with their separator. */
export function parseGivenInput(text: string, decimal: string): [string, string, string] {
	const sign = /^[-+]?/.exec(text)?.[0] ?? "";
	const at = text.indexOf(decimal);
	return at < 0
		? [sign, text.slice(sign.length), ""]
		: [sign, text.slice(sign.length, at), text.slice(at)];
}

/** Adds the thousands separators. Where the comma is the decimal sign, numbers of four digits have none. */
const groupDigits = (digits: string, { decimal, group }: FloatSeparators) =>
	decimal === "," && digits.length === 4 ? digits : digits.replace(/\B(?=(\d{3})+$)/g, group);

/** Finds the text that was replaced, by comparing the start and the end. */
function findChange(before: string, after: string) {
	let from = 0;
	while (from < before.length && before[from] === after[from]) from++;
	let end = 0;
	while (
		end < Math.min(before.length, after.length) - from &&
		before.at(-1 - end) === after.at(-1 - end)
	)
		end++;
	return {
		start: after.slice(0, from),
		inserted: after.slice(from, after.length - end),
		end: after.slice(after.length - end),
		isReplaced: from + end < before.length,
	};
}

/** What the user has written so far, without the thousands separators that the field has added. */
function writtenAfter(before: TypedAmount, text: string, { decimal }: FloatSeparators): string {
	const { start, inserted, end, isReplaced } = findChange(before.text, text);
	// Pasted, or filled in by the phone.
	if (isReplaced && inserted.length > 1) return text;
	const ungrouped = (part: string) =>
		part.replace(/[.,]/g, (sign) => (sign === decimal ? sign : ""));
	const { written } = before;
	if (written && isReplaced && !inserted && !end && text.includes(decimal)) {
		// Deleting a decimal keeps the sign as it was typed, unless that would now separate thousands.
		const point = findPoint(written, decimal);
		const rest = written.slice(0, point + text.length - text.indexOf(decimal));
		if (findPoint(rest, decimal) === point) return rest;
	}
	if (!written || start !== before.text) return ungrouped(start) + inserted + ungrouped(end);
	// A digit after a thousands group moves the separator: "1,500" and "0" make 15,000.
	const isGrouped = /^\d/.test(inserted) && findPoint(written, decimal) < 0;
	return (isGrouped ? written.replace(/[.,]/g, "") : written) + inserted;
}

/** The field's new state after the user has changed its text. */
export function typeAmount(before: TypedAmount, typed: string, rules: AmountRules): TypedAmount {
	const { decimal } = rules.separators;
	const written = writtenAfter(before, typed.replace(notFigures, ""), rules.separators);
	const plain = readNumber(written, decimal);
	const [sign, whole, decimals] = parseGivenInput(plain, ".");
	if (!/^\d*$/.test(whole) || !/^(\.\d*)?$/.test(decimals) || !(whole || decimals)) {
		// Ignores a key that would be a second decimal sign.
		const isExtraSign = /^[-+]?[\d.,]+$/.test(written) && typed.length === before.text.length + 1;
		return isExtraSign ? before : { text: typed, value: typed.trim() };
	}
	const digits = limitInputWholeDigits(whole, rules.maxLength);
	const fraction = decimals.slice(1, 1 + rules.maxDecimalPlaces);
	const shownPoint = decimals && rules.maxDecimalPlaces > 0 ? decimal : "";
	return {
		text: `${sign}${groupDigits(digits, rules.separators)}${shownPoint}${fraction}`,
		value: digits || fraction ? `${sign}${digits || 0}${fraction && `.${fraction}`}` : "",
		written: /[.,]/.test(written) ? written : undefined,
	};
}

const plainFormats = new Map<number, Intl.NumberFormat>();
/** Cached, since creating a formatter takes Android milliseconds, and a form reformats its amounts at every keystroke. */
function plainFormatOf(maximumFractionDigits: number): Intl.NumberFormat {
	const known =
		plainFormats.get(maximumFractionDigits) ??
		new Intl.NumberFormat("en", { useGrouping: false, maximumFractionDigits });
	plainFormats.set(maximumFractionDigits, known);
	return known;
}

/** Formats an amount that wasn't typed into this field. */
export function formatAmount(value: string | number | null | undefined, rules: AmountRules) {
	const given = String(value ?? "").trim();
	if (typeof value !== "number" && !isValidNumber(given)) return given;
	const fits =
		typeof value === "string" && (given.split(".")[1] ?? "").length <= rules.maxDecimalPlaces;
	const plain = fits ? given : plainFormatOf(rules.maxDecimalPlaces).format(Number(value));
	const [sign, whole, decimals] = parseGivenInput(plain, ".");
	return `${sign}${groupDigits(whole, rules.separators)}${decimals.replace(".", rules.separators.decimal)}`;
}
