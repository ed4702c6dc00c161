import type { FormAttachment } from "./answers";
import type { FormItemFields } from "./questions";

/** Of a question about photos that doesn't say how many it takes. */
export const DEFAULT_ATTACHMENT_LIMIT = 3;

/** The name under which a form holds the answer to a question. */
export const inputName = (type: string, key: string): string => `${type}:${key}`;
/** Of the question that is answered under this name. */
export const typeOf = (name: string) => name.split(":")[0];

/** A question may once have asked for a text: what is no list counts as no answer. */
export function readChoices(answer: string | null | undefined): string[] {
	try {
		const choices: unknown = JSON.parse(answer || "[]");
		return Array.isArray(choices) ? choices.map(String) : [];
	} catch {
		return [];
	}
}

export interface SignatureAnswer {
	/** Of the stored one; a new drawing has none. */
	attachmentId?: string;
	/** The drawing, or the address of the stored one. */
	signatureData?: string;
}

export const storedSignature = (
	signature: FormAttachment | null | undefined,
): SignatureAnswer | undefined =>
	signature
		? {
				// A stand-in until the service has answered.
				attachmentId: signature.id.startsWith("pending") ? undefined : signature.id,
				signatureData: signature.file.url ?? undefined,
			}
		: undefined;

/** What the form holds of a question before anybody changes it. */
export function firstAnswer(item: FormItemFields): unknown {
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
			return storedSignature(item.signature);
		default:
			return item.answer ?? undefined;
	}
}
