import { useMemo } from "react";
import { FormField } from "@/tessaline";
import { CustomFieldEdit, type CustomFieldEditProps } from "./CustomFieldEdit";
import type { CustomFieldValue } from "./types";

/** The editor writes into the records it gets, so they are copied down to what it writes. */
const copy = (fields: readonly CustomFieldValue[]): CustomFieldValue[] =>
	fields.map((field) => ({
		...field,
		...(field.valueArea && { valueArea: { ...field.valueArea } }),
		...(field.valueLink && { valueLink: { ...field.valueLink } }),
	}));

interface CustomFieldFormFieldProps
	extends Pick<CustomFieldEditProps, "autoFocus" | "wrapInContent" | "createForm"> {
	name?: string;
}

/**
 * The custom fields of a form. The editor works on a copy: the form still knows what it began with,
 * and a list from the cache stays as the service sent it.
 */
export const CustomFieldFormField = ({
	name = "customFields",
	...editor
}: CustomFieldFormFieldProps) => (
	<FormField name={name}>
		{({ value, onChange }) => <Editor {...editor} value={value} onChange={onChange} />}
	</FormField>
);

interface EditorProps extends Omit<CustomFieldFormFieldProps, "name"> {
	value: readonly CustomFieldValue[] | null | undefined;
	onChange: (value: CustomFieldValue[]) => void;
}

function Editor({ value, onChange, ...editor }: EditorProps) {
	const draft = useMemo(() => (value ? copy(value) : undefined), [value]);
	return (
		<CustomFieldEdit
			{...editor}
			customFields={draft}
			onChange={(changed) => onChange(copy(changed))}
		/>
	);
}
