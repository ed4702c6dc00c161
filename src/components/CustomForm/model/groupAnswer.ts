import type { FormItemFields } from "@/providers/FormSubmissionQueue/questions";

const reported = (item: FormItemFields) => item.reportableAnswer?.value;

export function buildAnswer(item: FormItemFields): string {
	const value = reported(item);
	if (!value) return "";
	// A function, since "$&" in an answer is no pattern.
	return item.style?.answerFormat?.replace("{{ANSWER}}", () => value) || value;
}

/**
 * The answers of a group in one line. Of several separators each has its place: the one before an answer is
 * that of the answer's own place, whatever was left blank before it. The last one repeats.
 */
export function processSeparators(
	separators: readonly string[],
	items: readonly FormItemFields[],
): string {
	const placeOf = (at: number) => separators[at - 1] ?? separators.at(-1) ?? ",";
	return items.reduce((line, item, at) => {
		const answer = buildAnswer(item);
		if (!answer) return line;
		return line ? line + placeOf(at) + answer : answer;
	}, "");
}
