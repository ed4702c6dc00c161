import type { Fields } from "../../core/types";

/** The usual `type` of each kind of question. */
const USUAL_TYPES = {
	FormTextInput: "textinput",
	FormMultipleChoice: "dropdown",
	FormDateInput: "datepicker",
	FormNumber: "number",
	FormAttachmentsInput: "attachments",
	FormAutocompleteInput: "autocomplete",
	FormSignatureInput: "signature",
};

/** A question of a sample form. `otherFields` may also replace its usual type. */
export const question = (
	kind: keyof typeof USUAL_TYPES,
	key: string,
	label: string,
	otherFields: Fields = {},
): Fields => ({
	__typename: kind,
	key,
	label,
	type: USUAL_TYPES[kind],
	isRequired: false,
	mappings: [],
	...otherFields,
});

/** The options of a multiple-choice question. */
export const choices = (...labels: string[]) => ({
	options: { nodes: labels.map((label) => ({ label, value: label })) },
});

/** Gives sections, groups or questions their order. */
export const inOrder = <Item extends object>(items: Item[]) =>
	items.map((item, index) => ({ ...item, sortOrder: index + 1 }));
