/** Right-to-left scripts, and the invisible characters that change the direction of the text after them. */
const TURNS = /[\u0590-\u08ff\u200e\u200f\u202a-\u202e\u2066-\u2069\ufb1d-\ufefc]/;
const LONGEST = 80;

/**
 * A name for use within a sentence: cut if it is long, and isolated if it runs from right to left, so that the words
 * beside it keep their order.
 */
export function nameInText(name: string | null | undefined): string {
	const letters = [...(name ?? "")];
	const short = letters.length > LONGEST ? `${letters.slice(0, LONGEST).join("")}…` : (name ?? "");
	// Direction marks in the name itself could end the isolation.
	return TURNS.test(short) ? `\u2068${short.replace(/[\u2066-\u2069]/g, "")}\u2069` : short;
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
