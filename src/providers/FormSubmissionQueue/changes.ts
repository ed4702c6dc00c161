import isEqual from "fast-deep-equal";
import { type AttachmentsAnswer, type FormValues, idOf } from "./answers";
import { firstAnswer, inputName, type SignatureAnswer, typeOf } from "./firstAnswers";
import type { CustomFormFields, FormItemFields } from "./questions";

const questionsOf = (form: CustomFormFields | null | undefined): FormItemFields[] =>
	(form?.sections?.nodes ?? []).flatMap(({ items, itemGroups }) => [
		...(items?.nodes ?? []),
		...(itemGroups?.nodes ?? []).flatMap((group) => group.items?.nodes ?? []),
	]);

/** What is asked under these names. */
export const labelsOf = (form: CustomFormFields, names: readonly string[]) =>
	Object.fromEntries(
		questionsOf(form)
			.map(({ type, key, label }) => [inputName(type, key), label ?? ""])
			.filter(([name = ""]) => names.includes(name)),
	) as Record<string, string>;

/** What a form holds before anybody changes it. */
export const answersOf = (form: CustomFormFields | null | undefined): FormValues =>
	Object.fromEntries(
		questionsOf(form).map((question) => [
			inputName(question.type, question.key),
			firstAnswer(question),
		]),
	);

/**
 * Parts the answers to questions that a form has from those without a place: the office may have taken a question
 * out, or put another one there, since it was answered. What says nothing needs no place.
 */
export function partAnswers(values: FormValues, form: CustomFormFields) {
	const asked = answersOf(form);
	const saysSomething = ([name, value]: [string, unknown]) =>
		typeOf(name) === "attachments"
			? Boolean((value as AttachmentsAnswer | null)?.attachmentsToAdd?.length)
			: !isSameAnswer(name, value, undefined);
	const all = Object.entries(values);
	return {
		placed: Object.fromEntries(all.filter(([name]) => name in asked)),
		displaced: Object.fromEntries(
			all.filter(([name]) => !(name in asked)).filter(saysSomething),
		) as FormValues,
	};
}

/** Puts changes over the answers of a form. Questions that it no longer has are left out. */
export function layOver(answers: FormValues, changes: FormValues): FormValues {
	const known = Object.entries(changes).filter(([name]) => name in answers);
	const restored = known.map(([name, value]) => {
		if (typeOf(name) === "attachments") {
			const { existingAttachments } = answers[name] as AttachmentsAnswer;
			return [name, { ...(value as AttachmentsAnswer), existingAttachments }];
		}
		// What is kept on the phone knows no dates.
		const isDate = typeOf(name) === "datepicker" && typeof value === "string";
		return [name, isDate ? new Date(value) : value];
	});
	return { ...answers, ...Object.fromEntries(restored) };
}

/** By what two answers to a question differ. Addresses of stored files are new in every answer of the service. */
function essence(name: string, value: unknown): unknown {
	if (typeOf(name) === "attachments") {
		const { attachmentsToAdd = [], attachmentsToRemove = [] } = (value ?? {}) as AttachmentsAnswer;
		return [attachmentsToAdd.map(({ uuid }) => uuid), attachmentsToRemove.map(idOf)];
	}
	if (typeOf(name) === "signature") {
		const { attachmentId, signatureData } = (value ?? {}) as SignatureAnswer;
		return attachmentId ?? signatureData;
	}
	const isNothing = !value && value !== 0;
	if (isNothing || isEqual(value, [])) return undefined;
	// What is kept on the phone knows no dates.
	return typeOf(name) === "datepicker" ? new Date(value as string).getTime() : value;
}

/** Whether two answers to a question say the same. */
export const isSameAnswer = (name: string, one: unknown, other: unknown): boolean =>
	isEqual(essence(name, one), essence(name, other));

/** The answers that somebody has changed on this phone. */
export const changesOf = (values: FormValues, answers: FormValues): FormValues =>
	Object.fromEntries(
		Object.keys(answers)
			.filter((name) => name.includes(":"))
			.filter((name) => !isSameAnswer(name, values[name], answers[name]))
			// A cleared answer is one too, and what is kept on the phone knows only null.
			.map((name) => [name, values[name] ?? null]),
	);
