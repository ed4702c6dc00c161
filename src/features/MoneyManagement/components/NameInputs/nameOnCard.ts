/** The most characters that fit on a card. */
export const MAX_NAME_ON_CARD_LENGTH = 24;

/** Words of printable letters, separated by single spaces. */
export const NO_SPECIAL_CHARS_OR_NUMBERS_REGEX = /^[A-Za-z'’`-]+(?: [A-Za-z'’`-]+)*$/;

/** A shortened name for the card; undefined if the full name fits. */
export function shortenNameForCard(firstName = "", lastName = ""): string | undefined {
	if (!firstName || !lastName || `${firstName} ${lastName}`.length <= MAX_NAME_ON_CARD_LENGTH)
		return undefined;
	return `${firstName.charAt(0)} ${lastName.slice(0, MAX_NAME_ON_CARD_LENGTH - 2)}`;
}
