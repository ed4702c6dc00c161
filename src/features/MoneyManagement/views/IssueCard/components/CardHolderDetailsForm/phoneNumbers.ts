/** Captures the area code, the exchange and the line. A country code and an extension may surround them. */
const AMERICAN_PHONE_NUMBER =
	/^(?:\+1|1)? ?\(?(\d{3})\)?[ .-]?(\d{3})[ .-]?(\d{4})(?: ?(?:ext\.? ?|x)\d*)?$/;

/** "(555) 123-4567", or the unchanged text if it is no complete number. */
export function formatPhoneNumber(text?: string): string {
	const trimmed = text?.trim() ?? "";
	const match = AMERICAN_PHONE_NUMBER.exec(trimmed);
	if (!match) return trimmed;
	const [, areaCode, exchange, line] = match;
	return `(${areaCode}) ${exchange}-${line}`;
}

export const removeNonNumericCharacters = (text?: string): string | undefined =>
	text?.replace(/\D/g, "");

export const checkBasicValidPhoneNumber = (text?: string): boolean =>
	[10, 11].includes(removeNonNumericCharacters(text)?.length ?? 0);
