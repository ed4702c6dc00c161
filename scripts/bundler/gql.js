import { parse } from "graphql/language";

const isDocument = (part) => part?.kind === "Document";

/**
 * Stands in for the package "graphql-tag". That one reads the text of a fragment again for each document that
 * takes it, and then deletes from each part where it stood, which leaves parts that are slow to read and six
 * times as large. Here documents share their fragments. Each call makes a document: keep it in a constant.
 */
export function gql(texts, ...parts) {
	const text = [texts].flat().reduce((before, next, at) => {
		const part = parts[at - 1];
		return before + (isDocument(part) ? "" : part) + next;
	});
	const own = text.trim() ? parse(text, { noLocation: true }).definitions : [];
	const taken = parts.filter(isDocument).flatMap(({ definitions }) => definitions);
	return { kind: "Document", definitions: [...new Set([...own, ...taken])] };
}
