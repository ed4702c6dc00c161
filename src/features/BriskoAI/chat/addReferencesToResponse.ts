import { BRISKO_OBJECT_PREFIX, KNOWN_OBJECT_TYPES } from "../constants";

interface ReferencedObject {
	encodedId: string;
	type: string;
	textRepresentation: string;
}

const canBeLinked = ({ type, textRepresentation }: ReferencedObject) =>
	(KNOWN_OBJECT_TYPES as readonly string[]).includes(type) && textRepresentation.trim() !== "";

const escapeForRegExp = (text: string) => text.replace(/[\\^$*+?.()|[\]{}]/g, "\\$&");
const LETTER_PATTERN = "[0-9A-Za-z\u00C0-\u024F]";
/** Matches whole words only: "Invoice #12" isn't found in "Invoice #123", nor "Ann" in "Joanna". */
const buildWholeWordPattern = (text: string) =>
	`(?<!${LETTER_PATTERN})${escapeForRegExp(text)}(?!${LETTER_PATTERN})`;

/** Where no link may be inserted: in other links, and in code, which shows every character as it is. */
const LINK_OR_CODE_PATTERN = "!?\\[[^\\]]*\\]\\([^)]*\\)|`[^`]*`";

/**
 * Turns the first mention of each record into a link. All texts are searched in one pass, the longest first, so
 * that none is found inside another one or inside a link.
 */
export function addReferencesToResponse(
	response: string,
	referencedObjects: readonly ReferencedObject[],
): string {
	const unlinkedObjects = new Map<string, ReferencedObject>();
	for (const object of referencedObjects) {
		const isRepeated = unlinkedObjects.has(object.textRepresentation);
		if (canBeLinked(object) && !isRepeated) unlinkedObjects.set(object.textRepresentation, object);
	}
	if (!unlinkedObjects.size) return response;
	const textsLongestFirst = [...unlinkedObjects.keys()].sort((a, b) => b.length - a.length);
	const patterns = [LINK_OR_CODE_PATTERN, ...textsLongestFirst.map(buildWholeWordPattern)];
	return response.replace(new RegExp(patterns.join("|"), "g"), (text) => {
		const object = unlinkedObjects.get(text);
		if (!object) return text;
		unlinkedObjects.delete(text);
		const label = text.replace(/[[\]]/g, "\\$&");
		return `[${label}](${BRISKO_OBJECT_PREFIX}:${object.type}:${object.encodedId})`;
	});
}
