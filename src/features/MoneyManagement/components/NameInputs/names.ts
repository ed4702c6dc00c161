/** What a card has room for. */
export const MAX_PRINTED = 24;

/** Words of the letters that a card can be printed with, one blank between them. */
export const NO_SPECIAL_CHARS_OR_NUMBERS_REGEX = /^[A-Za-z'’`-]+(?: [A-Za-z'’`-]+)*$/;

/** A shortened name for the card, or nothing while the whole one has room. */
export function nameToPrint(firstName = "", lastName = ""): string | undefined {
	if (!firstName || !lastName || `${firstName} ${lastName}`.length <= MAX_PRINTED) return undefined;
	return `${firstName.charAt(0)} ${lastName.slice(0, MAX_PRINTED - 2)}`;
}
