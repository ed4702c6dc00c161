/** Scripts that run from the right, and the invisible letters that turn the direction of what follows. */
const TURNS = /[\u0590-\u08ff\u200e\u200f\u202a-\u202e\u2066-\u2069\ufb1d-\ufefc]/;
const LONGEST = 80;

/**
 * A name as a part of a sentence: whatever it holds, the words and amounts beside it keep their order and
 * their place.
 */
export function nameInText(name: string | null | undefined): string {
	const letters = [...(name ?? "")];
	const short = letters.length > LONGEST ? `${letters.slice(0, LONGEST).join("")}…` : (name ?? "");
	// Its own marks could end the frame around it.
	return TURNS.test(short) ? `\u2068${short.replace(/[\u2066-\u2069]/g, "")}\u2069` : short;
}

/** For what was typed in any way: "mARY-ann o'NEIL" becomes "Mary-ann O'neil". */
export const titleCase = (text: string): string =>
	text
		.toLowerCase()
		.split(" ")
		.map((word) => word.charAt(0).toUpperCase() + word.slice(1))
		.join(" ");
