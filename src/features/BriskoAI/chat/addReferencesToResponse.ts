import { BRISKO_OBJECT_PREFIX, KNOWN_OBJECT_TYPES } from "../constants";

interface ReferencedObject {
	encodedId: string;
	type: string;
	textRepresentation: string;
}

const isKnown = ({ type, textRepresentation }: ReferencedObject) =>
	(KNOWN_OBJECT_TYPES as readonly string[]).includes(type) && textRepresentation.trim() !== "";

const escaped = (text: string) => text.replace(/[\\^$*+?.()|[\]{}]/g, "\\$&");
const LETTER = "[0-9A-Za-z\u00C0-\u024F]";
/** Matches whole words only: "Invoice #12" isn't found in "Invoice #123", nor "Ann" in "Joanna". */
const whole = (text: string) => `(?<!${LETTER})${escaped(text)}(?!${LETTER})`;

/** Where no link may be inserted: in other links, and in code, which shows every character as it is. */
const CLOSED = "!?\\[[^\\]]*\\]\\([^)]*\\)|`[^`]*`";

/**
 * Turns the first mention of each record into a link. All texts are searched in one pass, the longest first, so
 * that none is found inside another one or inside a link.
 */
export function addReferencesToResponse(
	response: string,
	referencedObjects: readonly ReferencedObject[],
): string {
	const byText = new Map<string, ReferencedObject>();
	for (const object of referencedObjects)
		if (isKnown(object) && !byText.has(object.textRepresentation))
			byText.set(object.textRepresentation, object);
	if (!byText.size) return response;
	const texts = [...byText.keys()].sort((a, b) => b.length - a.length);
	const pattern = new RegExp([CLOSED, ...texts.map(whole)].join("|"), "g");
	return response.replace(pattern, (text) => {
		const object = byText.get(text);
		if (!object) return text;
		byText.delete(text);
		const label = text.replace(/[[\]]/g, "\\$&");
		return `[${label}](${[BRISKO_OBJECT_PREFIX, object.type, object.encodedId].join(":")})`;
	});
}
