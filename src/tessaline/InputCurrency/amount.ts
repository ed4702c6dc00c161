import type { FloatSeparators } from "../context";
import { findDecimalSign, normalizeNumber } from "../InputNumber";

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
	userInput?: string;
}

/** Characters that copied amounts may contain, as in "$1,234.50". */
const IGNORED_CHARACTERS = /[\s$€£]/g;

export const isValidNumber = (text: string) => NUMBER_VALIDATION_REGEX.test(text);

export const convertToNumber = (text: string) => (isValidNumber(text) ? Number(text) : Number.NaN);

export const limitInputWholeDigits = (digits: string, maxLength: number) =>
	digits.replace(/^0+(?=\d)/, "").slice(0, maxLength);

/** Splits an amount into its sign, its whole digits, and its decimals with their separator. */
export function parseGivenInput(text: string, decimal: string): [string, string, string] {
	const sign = /^[-+]?/.exec(text)?.[0] ?? "";
	const decimalIndex = text.indexOf(decimal);
	if (decimalIndex < 0) return [sign, text.slice(sign.length), ""];
	return [sign, text.slice(sign.length, decimalIndex), text.slice(decimalIndex)];
}

/** Adds the thousands separators. Where the comma is the decimal sign, numbers of four digits have none. */
const groupDigits = (digits: string, { decimal, group }: FloatSeparators) =>
	decimal === "," && digits.length === 4 ? digits : digits.replace(/\B(?=(\d{3})+$)/g, group);

/** Finds the text that was replaced, by comparing the start and the end. */
function findChange(textBefore: string, textAfter: string) {
	let startLength = 0;
	while (startLength < textBefore.length && textBefore[startLength] === textAfter[startLength])
		startLength++;
	let endLength = 0;
	while (
		endLength < Math.min(textBefore.length, textAfter.length) - startLength &&
		textBefore.at(-1 - endLength) === textAfter.at(-1 - endLength)
	)
		endLength++;
	return {
		unchangedStart: textAfter.slice(0, startLength),
		inserted: textAfter.slice(startLength, textAfter.length - endLength),
		unchangedEnd: textAfter.slice(textAfter.length - endLength),
		isReplaced: startLength + endLength < textBefore.length,
	};
}

/** What the user has typed so far, without the thousands separators that the field has added. */
function updateUserInput(
	previousAmount: TypedAmount,
	text: string,
	{ decimal }: FloatSeparators,
): string {
	const { unchangedStart, inserted, unchangedEnd, isReplaced } = findChange(
		previousAmount.text,
		text,
	);
	// Pasted, or filled in by the phone.
	if (isReplaced && inserted.length > 1) return text;
	const removeGroupSigns = (part: string) =>
		part.replace(/[.,]/g, (sign) => (sign === decimal ? sign : ""));
	const { userInput } = previousAmount;

	const isShortenedAtEnd = isReplaced && !inserted && !unchangedEnd;
	if (userInput && isShortenedAtEnd && text.includes(decimal)) {
		// Deleting a decimal keeps the sign as it was typed, unless that would now separate thousands.
		const decimalIndex = findDecimalSign(userInput, decimal);
		const decimalsLength = text.length - text.indexOf(decimal);
		const shortenedInput = userInput.slice(0, decimalIndex + decimalsLength);
		if (findDecimalSign(shortenedInput, decimal) === decimalIndex) return shortenedInput;
	}
	if (!userInput || unchangedStart !== previousAmount.text)
		return removeGroupSigns(unchangedStart) + inserted + removeGroupSigns(unchangedEnd);
	// A digit after a thousands group moves the separator: "1,500" and "0" make 15,000.
	const isGrouped = /^\d/.test(inserted) && findDecimalSign(userInput, decimal) < 0;
	return (isGrouped ? userInput.replace(/[.,]/g, "") : userInput) + inserted;
}

/** The field's new state after the user has changed its text. */
export function applyTypedText(
	previousAmount: TypedAmount,
	typedText: string,
	rules: AmountRules,
): TypedAmount {
	const { decimal } = rules.separators;
	const userInput = updateUserInput(
		previousAmount,
		typedText.replace(IGNORED_CHARACTERS, ""),
		rules.separators,
	);
	const normalized = normalizeNumber(userInput, decimal);
	const [sign, wholeDigits, decimals] = parseGivenInput(normalized, ".");
	const isEmpty = !wholeDigits && !decimals;
	const isAmount = !isEmpty && /^\d*$/.test(wholeDigits) && /^(\.\d*)?$/.test(decimals);
	if (!isAmount) {
		// Ignores a key that would be a second decimal sign.
		const isExtraSign =
			/^[-+]?[\d.,]+$/.test(userInput) && typedText.length === previousAmount.text.length + 1;
		return isExtraSign ? previousAmount : { text: typedText, value: typedText.trim() };
	}
	const digits = limitInputWholeDigits(wholeDigits, rules.maxLength);
	const fraction = decimals.slice(1, 1 + rules.maxDecimalPlaces);
	const decimalSign = decimals && rules.maxDecimalPlaces > 0 ? decimal : "";
	const hasDigits = Boolean(digits || fraction);
	return {
		text: `${sign}${groupDigits(digits, rules.separators)}${decimalSign}${fraction}`,
		value: hasDigits ? `${sign}${digits || 0}${fraction && `.${fraction}`}` : "",
		userInput: /[.,]/.test(userInput) ? userInput : undefined,
	};
}

const plainFormatters = new Map<number, Intl.NumberFormat>();
/** Cached, since creating a formatter takes Android milliseconds, and a form reformats its amounts at every keystroke. */
function getPlainFormatter(maximumFractionDigits: number): Intl.NumberFormat {
	const formatter =
		plainFormatters.get(maximumFractionDigits) ??
		new Intl.NumberFormat("en", { useGrouping: false, maximumFractionDigits });
	plainFormatters.set(maximumFractionDigits, formatter);
	return formatter;
}

/** Formats an amount that wasn't typed into this field. */
export function formatAmount(value: string | number | null | undefined, rules: AmountRules) {
	const amountText = String(value ?? "").trim();
	if (typeof value !== "number" && !isValidNumber(amountText)) return amountText;
	const hasFewEnoughDecimals =
		typeof value === "string" && (amountText.split(".")[1] ?? "").length <= rules.maxDecimalPlaces;
	const normalized = hasFewEnoughDecimals
		? amountText
		: getPlainFormatter(rules.maxDecimalPlaces).format(Number(value));
	const [sign, wholeDigits, decimals] = parseGivenInput(normalized, ".");
	return `${sign}${groupDigits(wholeDigits, rules.separators)}${decimals.replace(".", rules.separators.decimal)}`;
}
