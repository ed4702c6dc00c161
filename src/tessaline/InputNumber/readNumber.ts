/** Thousands, separated by the same sign throughout: "1,500" or "1.234.567". */
const grouped = /^[-+]?0*[1-9]\d*(?:([.,])\d{3})(?:\1\d{3})*$/;

const isWhole = (text: string) => /^[-+]?\d*$/.test(text) || grouped.test(text);

/**
 * The position of the decimal sign in a typed number, or -1.
 *
 * People type "." and "," in either meaning, and many keypads have only one of them. So the last sign is the decimal
 * one, unless three digits follow each sign: then it separates thousands if it occurs twice or isn't the `decimal` sign
 * of the language.
 */
export function findPoint(text: string, decimal: string): number {
	const last = Math.max(text.lastIndexOf("."), text.lastIndexOf(","));
	const sign = text.charAt(last);
	const mayGroup = text.indexOf(sign) !== last || sign !== decimal;
	return mayGroup && grouped.test(text) ? -1 : last;
}

/** A typed number with "." as its only sign: "1500.5" for "1,500.5". Any other text is returned as it is. */
export function readNumber(typed: string, decimal: string): string {
	const text = typed.replace(/\s(?=\d{3}(?!\d))/g, "");
	const point = findPoint(text, decimal);
	const whole = point < 0 ? text : text.slice(0, point);
	// "1,2,3" is no number.
	if (!isWhole(whole)) return typed;
	return whole.replace(/[.,]/g, "") + (point < 0 ? "" : `.${text.slice(point + 1)}`);
}
