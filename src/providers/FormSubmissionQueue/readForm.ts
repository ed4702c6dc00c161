import type { FormValues } from "./answers";
import { getInitialAnswer, inputName } from "./initialAnswers";
import type { CustomFormFields, FormItemFields } from "./questions";

function getQuestions(form: CustomFormFields | null | undefined): FormItemFields[] {
	const sections = form?.sections?.nodes ?? [];
	return sections.flatMap(({ items, itemGroups }) => {
		const groups = itemGroups?.nodes ?? [];
		const groupedQuestions = groups.flatMap((group) => group.items?.nodes ?? []);
		return [...(items?.nodes ?? []), ...groupedQuestions];
	});
}

/** The labels of these questions, by field name. */
export function getQuestionLabels(
	form: CustomFormFields,
	names: readonly string[],
): Record<string, string> {
	const labels: Record<string, string> = {};
	for (const { type, key, label } of getQuestions(form)) {
		const name = inputName(type, key);
		if (names.includes(name)) labels[name] = label ?? "";
	}
	return labels;
}

/** The form's answers before the user changes them. */
export function getAnswers(form: CustomFormFields | null | undefined): FormValues {
	const answers: FormValues = {};
	for (const question of getQuestions(form))
		answers[inputName(question.type, question.key)] = getInitialAnswer(question);
	return answers;
}
