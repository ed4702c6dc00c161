/** Shown before amounts until the account's symbol is known. */
export const DEFAULT_CURRENCY_SYMBOL = "$";

/** The format of an amount in the form. */
export const NUMBER_VALIDATION_REGEX = /^[-+]?(\d+(\.\d*)?|\.\d+)$/;

export interface FloatSeparators {
	decimal: string;
	group?: string;
}

export interface AmountRules {
	locale: string;
	separators: FloatSeparators;
	/** The maximum number of whole digits. */
	maxLength: number;
	maxDecimalPlaces: number;
}

/** The text in the field and the form's value. Both are always the same amount. */
export interface TypedAmount {
	text: string;
	value: string;
	/** The separator that was typed as the decimal point. It may turn out to be a thousands separator: "1.234,50". */
	point?: string;
	/** Digits typed after the last decimal place that is shown. */
	surplus?: string;
}

/** Characters that copied amounts may contain, as in "$1,234.50". */
const notFigures = /[\s$€£]/g;

const isPoint = (char: string | undefined) => char === "." || char === ",";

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

/** Adds the language's thousands separators. Spanish has none in numbers of four digits. */
const groupDigits = (digits: string, { locale, separators }: AmountRules) =>
	locale === "es" && digits.length === 4
		? digits
		: digits.replace(/\B(?=(\d{3})+$)/g, separators.group ?? "");

/** Finds the text that was inserted, by comparing the start and the end. */
function findInserted(before: string, after: string) {
	let from = 0;
	while (from < before.length && before[from] === after[from]) from++;
	let end = 0;
	while (
		end < Math.min(before.length, after.length) - from &&
		before.at(-1 - end) === after.at(-1 - end)
	)
		end++;
	return { at: from, text: after.slice(from, after.length - end) };
}

/** The position of the decimal point in a pasted or autofilled amount, or -1. */
function findPastedPoint(text: string, { decimal }: FloatSeparators) {
	const last = Math.max(text.lastIndexOf("."), text.lastIndexOf(","));
	const point = text[last];
	if (last < 0 || !point) return -1;
	if ([...text].some((char) => isPoint(char) && char !== point)) return last;
	const isGrouped = /^[-+]?[1-9]\d{0,2}([.,]\d{3})+$/.test(text);
	const isRepeated = text.indexOf(point) !== last;
	return isGrouped && (isRepeated || point !== decimal) ? -1 : last;
}

/**
 * The typed text with "." as its only separator.
 *
 * A "." or "," that was just typed is the decimal point in any language, since a phone's keypad has only that of its
 * region. Separators that were there before are those of the language. A mistake here turns 12.50 into 1250.
 */
function readTyped(before: TypedAmount, typed: string, separators: FloatSeparators) {
	const text = typed.replace(notFigures, "");
	const inserted = findInserted(before.text, text);
	const join = (at: number) =>
		at < 0
			? text.replace(/[.,]/g, "")
			: `${text.slice(0, at).replace(/[.,]/g, "")}.${text.slice(at + 1).replace(/[.,]/g, "")}`;

	if (isPoint(inserted.text)) {
		const others = text.slice(0, inserted.at) + text.slice(inserted.at + 1);
		const known = others.indexOf(separators.decimal);
		if (known < 0) return { plain: join(inserted.at), point: inserted.text, isNewPoint: true };
		// There is a decimal point already, so the new one is ignored.
		return { plain: join(known < inserted.at ? known : known + 1), point: before.point };
	}
	if ([...inserted.text].some(isPoint)) return { plain: join(findPastedPoint(text, separators)) };
	return { plain: join(text.indexOf(separators.decimal)), point: before.point };
}

/** A second separator after exactly three digits shows that the first one was a thousands separator. */
function readAsGrouped(before: TypedAmount, next: string, rules: AmountRules) {
	if (!before.point || !isPoint(next)) return;
	const [sign, whole, decimals] = parseGivenInput(before.text, rules.separators.decimal);
	const group = decimals.slice(1) + (before.surplus ?? "");
	if (group.length !== 3 || !/[1-9]/.test(whole)) return;
	const digits = whole.replace(/\D/g, "") + group;
	return {
		...computeDisplayFromNumericInput(sign, digits, ".", rules),
		// The same separator may be another thousands separator; a different one is the decimal point.
		point: next === before.point ? next : undefined,
	};
}

/** The field's new state after the user has changed its text. */
export function typeAmount(before: TypedAmount, typed: string, rules: AmountRules): TypedAmount {
	const appended = typed.startsWith(before.text) ? typed.slice(before.text.length) : "";
	const grouped = readAsGrouped(before, appended, rules);
	if (grouped) return grouped;

	const { plain, point, isNewPoint } = readTyped(before, typed, rules.separators);
	let [sign, whole, decimals] = parseGivenInput(plain, ".");
	if (!/^\d*$/.test(whole) || !/^(\.\d*)?$/.test(decimals) || !(whole || decimals)) {
		return { text: typed, value: typed.trim() };
	}
	// If "," is the language's thousands separator, no second separator is needed: "1,500".
	const mayGroup = point === "," && rules.separators.group === "," && !isNewPoint;
	if (mayGroup && /[1-9]/.test(whole) && decimals.length === 4) {
		whole += decimals.slice(1);
		decimals = "";
	}
	const surplus = decimals.slice(1 + rules.maxDecimalPlaces);
	return {
		...computeDisplayFromNumericInput(sign, whole, decimals, rules),
		...(decimals && point && { point }),
		...(surplus && /^\d$/.test(appended) && { surplus: (before.surplus ?? "") + surplus }),
	};
}

function computeDisplayFromNumericInput(
	sign: string,
	whole: string,
	decimals: string,
	rules: AmountRules,
): TypedAmount {
	const digits = limitInputWholeDigits(whole, rules.maxLength);
	const fraction = decimals.slice(1, 1 + rules.maxDecimalPlaces);
	const hasPoint = decimals !== "" && rules.maxDecimalPlaces > 0;
	return {
		text: `${sign}${groupDigits(digits, rules)}${hasPoint ? rules.separators.decimal : ""}${fraction}`,
		value: digits || fraction ? `${sign}${digits || 0}${fraction && `.${fraction}`}` : "",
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
	return `${sign}${groupDigits(whole, rules)}${decimals.replace(".", rules.separators.decimal)}`;
}
