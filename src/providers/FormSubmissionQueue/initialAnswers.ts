import type { FormAttachment } from "./answers";
import type { FormItemFields } from "./questions";

/** The maximum number of photos if the question sets none. */
export const DEFAULT_ATTACHMENT_LIMIT = 3;

/** The name of a question's field in the form. */
export const inputName = (type: string, key: string): string => `${type}:${key}`;
export const getQuestionType = (name: string) => name.split(":")[0];

/** Undefined for the form's other values, whose names have no ":". */
export function parseInputName(name: string): { type: string; key: string } | undefined {
	const [type = "", key] = name.split(":");
	return key === undefined ? undefined : { type, key };
}

/** The question may have been a text field before. Anything but a list counts as no answer. */
export function readChoices(answer: string | null | undefined): string[] {
	try {
		const choices: unknown = JSON.parse(answer || "[]");
		return Array.isArray(choices) ? choices.map(String) : [];
	} catch {
		return [];
	}
}

export interface SignatureAnswer {
	/** The id of a stored signature. A new drawing has none. */
	attachmentId?: string;
	/** The drawing, or the address of a stored one. */
	signatureData?: string;
}

export function getStoredSignature(
	signature: FormAttachment | null | undefined,
): SignatureAnswer | undefined {
	if (!signature) return undefined;
	// An id that starts with "pending" is temporary, until the service has responded.
	const isPending = signature.id.startsWith("pending");
	return {
		attachmentId: isPending ? undefined : signature.id,
		signatureData: signature.file.url ?? undefined,
	};
}

/** The answer to a question before the user changes it. */
export function getInitialAnswer(item: FormItemFields): unknown {
	switch (item.type) {
		case "checkbox":
		case "toggle":
			return item.answer === "true";
		case "checkboxgroup":
		case "multiselect":
			return readChoices(item.answer);
		case "datepicker":
			return item.dateAnswer ? new Date(item.dateAnswer) : undefined;
		case "number":
			return item.numberAnswer ?? undefined;
		case "autocomplete":
			return item.autocompleteAnswer ?? undefined;
		case "attachments":
			return {
				existingAttachments: item.attachments?.nodes ?? [],
				attachmentsToAdd: [],
				attachmentsToRemove: [],
			};
		case "signature":
			return getStoredSignature(item.signature);
		default:
			return item.answer ?? undefined;
	}
}
