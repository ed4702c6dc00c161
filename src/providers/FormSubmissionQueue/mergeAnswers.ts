import { mergeListChanges } from "@/utils/mergeListChanges";
import type { AttachmentsAnswer, FormValues } from "./answers";
import { isSameAnswer } from "./changedAnswers";
import { getQuestionType } from "./initialAnswers";
import type { CustomFormFields } from "./questions";
import { getAnswers } from "./readForm";

function hasContent(name: string, answer: unknown): boolean {
	if (getQuestionType(name) !== "attachments") return !isSameAnswer(name, answer, undefined);
	const { attachmentsToAdd = [] } = (answer ?? {}) as AttachmentsAnswer;
	return attachmentsToAdd.length > 0;
}

/**
 * Splits answers into those whose question is still in the form, and those whose question was removed or replaced
 * since. Empty answers of the second kind are dropped.
 */
export function splitAnswers(values: FormValues, form: CustomFormFields) {
	const currentAnswers = getAnswers(form);
	const placedAnswers: FormValues = {};
	const displacedAnswers: FormValues = {};
	for (const [name, answer] of Object.entries(values)) {
		if (name in currentAnswers) placedAnswers[name] = answer;
		else if (hasContent(name, answer)) displacedAnswers[name] = answer;
	}
	return { placedAnswers, displacedAnswers };
}

/** Converts a stored change back to the form's answer. */
function restoreAnswer(name: string, storedAnswer: unknown, currentAnswer: unknown): unknown {
	switch (getQuestionType(name)) {
		case "attachments": {
			const { existingAttachments } = currentAnswer as AttachmentsAnswer;
			return { ...(storedAnswer as AttachmentsAnswer), existingAttachments };
		}
		case "datepicker":
			// Stored dates are strings.
			return typeof storedAnswer === "string" ? new Date(storedAnswer) : storedAnswer;
		default:
			return storedAnswer;
	}
}

/** Applies changes to a form's answers, except for questions that it no longer has. */
export function applyChanges(answers: FormValues, changes: FormValues): FormValues {
	const newAnswers = { ...answers };
	for (const [name, change] of Object.entries(changes)) {
		if (name in answers) newAnswers[name] = restoreAnswer(name, change, answers[name]);
	}
	return newAnswers;
}

interface EarlierAnswers {
	/** What the form showed before the user changed it. */
	shownAnswers: FormValues | undefined;
	/** Those of the last attempt without a response, which may have arrived. */
	sentAnswers: FormValues | undefined;
}

/** Applies the user's ticks to the form's current ones, so that colleagues' ticks stay. */
export function mergeTicks(
	values: FormValues,
	form: CustomFormFields,
	{ shownAnswers = {}, sentAnswers = {} }: EarlierAnswers,
): FormValues {
	const currentAnswers = getAnswers(form);
	const mergedAnswers = { ...values };
	for (const [name, answer] of Object.entries(values)) {
		const currentTicks = currentAnswers[name];
		if (!Array.isArray(currentTicks)) continue;
		const shownTicks = (shownAnswers[name] ?? currentTicks) as string[];
		const sentTicks = (sentAnswers[name] ?? shownTicks) as string[];
		const ownTicks = (answer ?? []) as string[];
		const ticksWithSentOnes = mergeListChanges(currentTicks, shownTicks, sentTicks);
		mergedAnswers[name] = mergeListChanges(ticksWithSentOnes, sentTicks, ownTicks);
	}
	return mergedAnswers;
}
