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
/** "Invoice #12" isn't in "Invoice #123", nor "Ann" in "Joanna". */
const whole = (text: string) => `(?<!${LETTER})${escaped(text)}(?!${LETTER})`;

/** What a link may not be put into: another link, and code, which shows every letter as it stands. */
const CLOSED = "!?\\[[^\\]]*\\]\\([^)]*\\)|`[^`]*`";

/**
 * Makes the first mention of each record a link to it. All texts are looked for in one go, the longest
 * first: so none is found inside another one, nor inside a link.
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
