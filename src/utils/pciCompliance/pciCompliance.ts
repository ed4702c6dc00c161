import { detectCard } from "./cardCompanies";

/** Long numbers that people rightly type and that could be taken for a card's, removed in this order. */
const falsePositives = [
	/IMEI:? *\d{15}/g,
	// Without a limit a long word is read anew from each of its letters.
	/[a-zA-Z]{1,20}:\/\/[^\s/$.?#].[^\s]*/g,
	/[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/g,
	/\+[1-4]{1,2} ?[0-9]+/g,
	/1Z[0-9A-Z]{16}/g,
	/-?(90|[0-8]?\d)(\.\d+), -?(180|1[0-7]\d|\d?\d)(\.\d+)/g,
];

/** No `g` here: such a pattern remembers where it stopped, and every second check would let a card pass. */
const candidate = new RegExp(
	[
		"\\d{14,16}",
		...[" ", "-", "\\."].map((sign) => Array(4).fill("\\d{4}").join(sign)),
		...[" ", "-", "\\."].map((sign) => ["\\d{4}", "\\d{5,6}", "\\d{5}"].join(sign)),
	].join("|"),
);

const removeFalsePositivePatterns = (text: string): string =>
	falsePositives.reduce((rest, pattern) => rest.replace(pattern, ""), text);

/** The checksum that all card numbers carry. */
export function isValidLuhn(digits: string): boolean {
	const sum = [...digits].reverse().reduce((all, character, at) => {
		const digit = /^[0-9]$/.test(character) ? Number(character) : Number.NaN;
		const weighed = at % 2 ? digit * 2 : digit;
		return all + (weighed > 9 ? weighed - 9 : weighed);
	}, 0);
	return sum % 10 === 0;
}

/** Looks at the first number only that is long enough. */
function cardFound(text: string): boolean {
	const digits = candidate.exec(text)?.[0].replace(/[.\s-]/g, "");
	return digits !== undefined && isValidLuhn(digits) && detectCard(digits);
}

/**
 * False when the text holds the number of a payment card, which the service would keep in the clear.
 * Never log a text that fails.
 */
export const isPciCompliant = (text: string | null | undefined): boolean =>
	!text || !cardFound(removeFalsePositivePatterns(text));
