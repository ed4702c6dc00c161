/** Right-to-left scripts, and the invisible characters that change the direction of the text after them. */
const CHANGES_DIRECTION = /[\u0590-\u08ff\u200e\u200f\u202a-\u202e\u2066-\u2069\ufb1d-\ufefc]/;
const MAX_NAME_LENGTH = 80;

/**
 * A name for use within a sentence: cut if it is long, and isolated if it runs from right to left, so that the words
 * beside it keep their order.
 */
export function nameInText(name: string | null | undefined): string {
	// Characters, since cutting the text could split one that consists of two units.
	const characters = [...(name ?? "")];
	const isTooLong = characters.length > MAX_NAME_LENGTH;
	const shortName = isTooLong
		? `${characters.slice(0, MAX_NAME_LENGTH).join("")}…`
		: characters.join("");
	if (!CHANGES_DIRECTION.test(shortName)) return shortName;
	// Direction marks in the name itself could end the isolation.
	const nameWithoutMarks = shortName.replace(/[\u2066-\u2069]/g, "");
	return `\u2068${nameWithoutMarks}\u2069`;
}

/** Normalises capitals: "mARY-ann o'NEIL" becomes "Mary-ann O'neil". */
export const titleCase = (text: string): string =>
	text
		.toLowerCase()
		.split(" ")
		.map((word) => word.charAt(0).toUpperCase() + word.slice(1))
		.join(" ");

/** For searching: without accents and capitals, which people leave out when they type. */
export const toSearchableText = (text: string): string =>
	text
		.normalize("NFD")
		.replace(/[\u0300-\u036f]/g, "")
		.toLowerCase();
