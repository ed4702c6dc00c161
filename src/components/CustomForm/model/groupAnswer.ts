import type { FormItemFields } from "@/providers/FormSubmissionQueue/questions";

export function buildAnswer(item: FormItemFields): string {
	const value = item.reportableAnswer?.value;
	if (!value) return "";
	// A function, since "$&" has a special meaning in a replacement string.
	return item.style?.answerFormat?.replace("{{ANSWER}}", () => value) || value;
}

/**
 * Joins the answers of a group. Each separator belongs to a position: an answer is preceded by the one for its
 * own position, even if earlier answers are blank. The last separator repeats.
 */
export function processSeparators(
	separators: readonly string[],
	items: readonly FormItemFields[],
): string {
	let joinedAnswers = "";
	for (const [index, item] of items.entries()) {
		const answer = buildAnswer(item);
		if (!answer) continue;
		const separator = separators[index - 1] ?? separators.at(-1) ?? ",";
		joinedAnswers = joinedAnswers ? joinedAnswers + separator + answer : answer;
	}
	return joinedAnswers;
}
