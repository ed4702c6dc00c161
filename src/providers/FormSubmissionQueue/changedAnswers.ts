import isEqual from "fast-deep-equal";
import { type AttachmentsAnswer, attachmentIdOf, type FormValues } from "./answers";
import { getQuestionType, parseInputName, type SignatureAnswer } from "./initialAnswers";

/** Leaves out what may differ between equal answers, such as a file's address, which is new in every response. */
function getComparableAnswer(name: string, answer: unknown): unknown {
	switch (getQuestionType(name)) {
		case "attachments": {
			const { attachmentsToAdd = [], attachmentsToRemove = [] } = (answer ??
				{}) as AttachmentsAnswer;
			return [attachmentsToAdd.map(({ uuid }) => uuid), attachmentsToRemove.map(attachmentIdOf)];
		}
		case "signature": {
			const { attachmentId, signatureData } = (answer ?? {}) as SignatureAnswer;
			return attachmentId ?? signatureData;
		}
	}
	const isEmpty = (!answer && answer !== 0) || isEqual(answer, []);
	if (isEmpty) return undefined;
	// Stored dates are strings.
	if (getQuestionType(name) === "datepicker") return new Date(answer as string).getTime();
	return answer;
}

/** Whether two answers to a question are equal. */
export const isSameAnswer = (name: string, one: unknown, other: unknown): boolean =>
	isEqual(getComparableAnswer(name, one), getComparableAnswer(name, other));

/** The answers that were changed on this phone. */
export function getChangedAnswers(values: FormValues, initialAnswers: FormValues): FormValues {
	const changes: FormValues = {};
	for (const [name, initialAnswer] of Object.entries(initialAnswers)) {
		const isQuestion = parseInputName(name) !== undefined;
		if (!isQuestion || isSameAnswer(name, values[name], initialAnswer)) continue;
		// A cleared answer is a change too. It is null, since JSON has no undefined.
		changes[name] = values[name] ?? null;
	}
	return changes;
}
