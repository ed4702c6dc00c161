/** Thousands, separated by the same sign throughout: "1,500" or "1.234.567". */
const GROUPED_NUMBER = /^[-+]?0*[1-9]\d*(?:([.,])\d{3})(?:\1\d{3})*$/;

const isWholeNumber = (text: string) => /^[-+]?\d*$/.test(text) || GROUPED_NUMBER.test(text);

/**
 * The position of the decimal sign in a typed number, or -1.
 *
 * People type "." and "," in either meaning, and many keypads have only one of them. So the last sign is the decimal
 * one, unless three digits follow each sign: then it separates thousands if it occurs twice or isn't the `decimal` sign
 * of the language.
 */
export function findDecimalSign(text: string, decimal: string): number {
	const lastSignIndex = Math.max(text.lastIndexOf("."), text.lastIndexOf(","));
	const sign = text.charAt(lastSignIndex);
	const canSeparateThousands = text.indexOf(sign) !== lastSignIndex || sign !== decimal;
	return canSeparateThousands && GROUPED_NUMBER.test(text) ? -1 : lastSignIndex;
}

/** A typed number with "." as its only sign: "1500.5" for "1,500.5". Any other text is returned as it is. */
export function normalizeNumber(typedText: string, decimal: string): string {
	const text = typedText.replace(/\s(?=\d{3}(?!\d))/g, "");
	const decimalIndex = findDecimalSign(text, decimal);
	const wholePart = decimalIndex < 0 ? text : text.slice(0, decimalIndex);
	// "1,2,3" is no number.
	if (!isWholeNumber(wholePart)) return typedText;
	const wholeDigits = wholePart.replace(/[.,]/g, "");
	return decimalIndex < 0 ? wholeDigits : `${wholeDigits}.${text.slice(decimalIndex + 1)}`;
}
