import type { FormAttachment } from "./answers";

interface Nodes<T> {
	nodes: readonly T[];
}

export interface FormOption {
	label: string;
	value: string;
}

/** A question. Its `type` determines how it is shown, and which answer field it uses. */
export interface FormItemFields {
	__typename?: string;
	key: string;
	label?: string | null;
	sortOrder: number;
	/** Such as "checkbox" or "datepicker". `getInitialAnswer` has all types whose answers aren't a text. */
	type: string;
	isRequired?: boolean | null;
	mappings?: readonly { objectName: string; fieldName: string }[] | null;
	style?: {
		inline?: boolean | null;
		answerFormat?: string | null;
		hideLabelOnEdit?: boolean | null;
	} | null;
	/** The answer as the service writes it in reports, for questions of any type. */
	reportableAnswer?: { value?: string | null } | null;
	answer?: string | null;
	options?: Nodes<FormOption> | null;
	dateAnswer?: string | null;
	numberAnswer?: number | null;
	autocompleteAnswer?: string | null;
	attachmentLimit?: number | null;
	attachments?: Nodes<FormAttachment> | null;
	signature?: FormAttachment | null;
}

/** Questions that belong together, such as a length and a width. */
export interface FormItemGroupFields {
	key: string;
	label?: string | null;
	sortOrder: number;
	style?: { answerSeparators?: readonly string[] | null } | null;
	items?: Nodes<FormItemFields> | null;
}

export interface FormSectionFields {
	key: string;
	label?: string | null;
	sortOrder: number;
	items?: Nodes<FormItemFields> | null;
	itemGroups?: Nodes<FormItemGroupFields> | null;
}

export interface CustomFormFields {
	id?: string;
	name?: string;
	sections?: Nodes<FormSectionFields> | null;
}

/** A form with the answers given. */
export interface FormSubmission {
	form?: CustomFormFields | null;
}
