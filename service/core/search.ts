import { definitions } from "./features";
import type { Context, Row } from "./types";

function containsWord(text: string, word: string): boolean {
	// A short number counts from its beginning, so that "7" isn't found in every postal code.
	const isShortNumber = /^\d{1,3}$/.test(word);
	return isShortNumber ? new RegExp(`(?<!\\d)${word}`).test(text) : text.includes(word);
}

/** Whether a text contains all words of the search term, or its phone number, however that is written. */
export function matchesSearch(text: string, searchTerm: string): boolean {
	const lowerCaseText = text.toLowerCase();
	const words = searchTerm.toLowerCase().split(/\s+/).filter(Boolean);
	if (words.every((word) => containsWord(lowerCaseText, word))) return true;
	const isPhoneNumber = /^[\d\s().+-]{7,}$/.test(searchTerm);
	const digits = searchTerm.replace(/\D/g, "");
	return isPhoneNumber && digits !== "" && lowerCaseText.includes(digits);
}

/** All texts in a value, also those in its lists and objects. */
function textOf(value: unknown): string {
	if (typeof value === "string") return value;
	if (!value || typeof value !== "object") return "";
	return Object.values(value).map(textOf).join(" ");
}

/** The records that the search term finds: in the text that their feature defines, or else in all their fields. */
export function searchRecords(records: Row[], searchTerm: string, context: Context): Row[] {
	return records.filter((record) => {
		const searchedText = definitions.search()[record.__typename]?.(record, context);
		return matchesSearch(searchedText ?? textOf(record), searchTerm);
	});
}
