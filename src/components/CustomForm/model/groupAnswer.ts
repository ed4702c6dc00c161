import type { FormItemFields } from "@/providers/FormSubmissionQueue/questions";

const getReportableValue = (item: FormItemFields) => item.reportableAnswer?.value;

export function buildAnswer(item: FormItemFields): string {
	const value = getReportableValue(item);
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
	const getSeparator = (index: number) => separators[index - 1] ?? separators.at(-1) ?? ",";
	return items.reduce((joinedAnswers, item, index) => {
		const answer = buildAnswer(item);
		if (!answer) return joinedAnswers;
		return joinedAnswers ? joinedAnswers + getSeparator(index) + answer : answer;
	}, "");
}
