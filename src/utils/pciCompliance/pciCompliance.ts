import { detectCard } from "./cardCompanies";

/** Legitimate long numbers that could be taken for a card's. They are removed in this order. */
const FALSE_POSITIVES = [
	/IMEI:? *\d{15}/g,
	// Without the limit, matching a long word takes quadratic time.
	/[a-zA-Z]{1,20}:\/\/[^\s/$.?#].[^\s]*/g,
	/[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/g,
	/\+[1-4]{1,2} ?[0-9]+/g,
	/1Z[0-9A-Z]{16}/g,
	/-?(90|[0-8]?\d)(\.\d+), -?(180|1[0-7]\d|\d?\d)(\.\d+)/g,
];

/** Without the flag `g`: a global pattern continues after its last match, so every second check would miss the card. */
const LONG_NUMBER = new RegExp(
	[
		"\\d{14,16}",
		...[" ", "-", "\\."].map((sign) => Array(4).fill("\\d{4}").join(sign)),
		...[" ", "-", "\\."].map((sign) => ["\\d{4}", "\\d{5,6}", "\\d{5}"].join(sign)),
	].join("|"),
);

function removeFalsePositivePatterns(text: string): string {
	let remainingText = text;
	for (const pattern of FALSE_POSITIVES) remainingText = remainingText.replace(pattern, "");
	return remainingText;
}

/** Checks the Luhn checksum, which all card numbers have. */
export function isValidLuhn(digits: string): boolean {
	if (!/^[0-9]*$/.test(digits)) return false;
	let sum = 0;
	for (const [index, digit] of [...digits].reverse().entries()) {
		const isDoubled = index % 2 === 1;
		const value = isDoubled ? Number(digit) * 2 : Number(digit);
		sum += value > 9 ? value - 9 : value;
	}
	return sum % 10 === 0;
}

/** Checks only the first number that is long enough. */
function cardFound(text: string): boolean {
	const digits = LONG_NUMBER.exec(text)?.[0].replace(/[.\s-]/g, "");
	return digits !== undefined && isValidLuhn(digits) && detectCard(digits);
}

/**
 * False if the text contains a payment card's number, which the service would store unencrypted. Never log a text that
 * fails this check.
 */
export const isPciCompliant = (text: string | null | undefined): boolean =>
	!text || !cardFound(removeFalsePositivePatterns(text));
