import type { EnteredCard } from "./types";

/**
 * The card processors' published test numbers. The browser's field takes no others, so that no real card is
 * typed there. The stand-in service decides by the last digits whether a charge succeeds.
 */
const brandsByTestNumber: Record<string, string> = {
	"4242424242424242": "Visa",
	"5555555555554444": "MasterCard",
	"378282246310005": "American Express",
	"6011111111111117": "Discover",
	"3056930009020004": "Diners Club",
	"3566002020360505": "JCB",
	// A charge needs a second call, which confirms it.
	"4000002500003155": "Visa",
	// Can be kept on file, but is declined when charged.
	"4000000000000341": "Visa",
	// Declined.
	"4000000000000002": "Visa",
	"4000000000009995": "Visa",
	"4000000000000069": "Visa",
};

const digitsOf = (text: string) => text.replace(/\D/g, "");

type Verdict = "Valid" | "Invalid" | "Incomplete";

export interface TypedCard {
	number: string;
	expiry: string;
	code: string;
}

function checkNumber(number: string): Verdict {
	if (brandsByTestNumber[number]) return "Valid";
	return number.length === 16 ? "Invalid" : "Incomplete";
}

function checkExpiry(month: number, year: number): Verdict {
	const isExpired = new Date(2000 + year, month, 1) <= new Date();
	return month >= 1 && month <= 12 && !isExpired ? "Valid" : "Invalid";
}

/** What the field reports about the typed card. */
export function checkTypedCard(typedCard: TypedCard): EnteredCard {
	const number = digitsOf(typedCard.number);
	const brand = brandsByTestNumber[number];
	const validNumber = checkNumber(number);

	const expiry = digitsOf(typedCard.expiry);
	const hasExpiry = expiry.length === 4;
	const month = Number(expiry.slice(0, 2));
	const year = Number(expiry.slice(2));
	const validExpiryDate = hasExpiry ? checkExpiry(month, year) : "Incomplete";

	const codeLength = brand === "American Express" ? 4 : 3;
	const validCVC = digitsOf(typedCard.code).length >= codeLength ? "Valid" : "Incomplete";
	return {
		complete: validNumber === "Valid" && validExpiryDate === "Valid" && validCVC === "Valid",
		validNumber,
		validExpiryDate,
		validCVC,
		brand: brand ?? "other",
		last4: brand ? number.slice(-4) : "",
		expiryMonth: hasExpiry ? month : undefined,
		expiryYear: hasExpiry ? year : undefined,
	};
}

/** In groups, as it is printed on the card. */
export const formatCardNumber = (typed: string) => {
	const digits = digitsOf(typed).slice(0, 16);
	const groups = /^3[47]/.test(digits)
		? /^(\d{1,4})(\d{1,6})?(\d{1,5})?/
		: /^(\d{1,4})(\d{1,4})?(\d{1,4})?(\d{1,4})?/;
	return groups.exec(digits)?.slice(1).filter(Boolean).join(" ") ?? "";
};

export const formatExpiry = (typed: string, previousText: string) => {
	let digits = digitsOf(typed).slice(0, 4);
	if (/^[2-9]/.test(digits)) digits = `0${digits}`.slice(0, 4);
	// Deleting the slash also deletes the month's last digit.
	if (previousText.endsWith("/") && typed === previousText.slice(0, -1)) return digits.slice(0, 1);
	return digits.length >= 2 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits;
};
