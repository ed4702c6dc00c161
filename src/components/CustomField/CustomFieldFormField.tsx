import isEqual from "fast-deep-equal";
import { useMemo, useState } from "react";
import { FormField } from "@/tessaline";
import type { CustomFieldValue } from "@/utils/customFields";
import { CustomFieldEdit, type CustomFieldEditProps } from "./CustomFieldEdit";

/** The editor writes into the records it gets, so they are copied down to what it writes. */
const copy = (field: CustomFieldValue): CustomFieldValue => ({
	...field,
	...(field.valueArea && { valueArea: { ...field.valueArea } }),
	...(field.valueLink && { valueLink: { ...field.valueLink } }),
});

type EditorOptions = Pick<CustomFieldEditProps, "autoFocus" | "wrapInContent" | "createForm">;

interface CustomFieldInputProps extends EditorOptions {
	value: readonly CustomFieldValue[] | null | undefined;
	onChange: (value: CustomFieldValue[]) => void;
}

/**
 * Edits a list that somebody else holds and leaves it as it is: each change reports a new one. Of forty
 * fields the thirty-nine others stay the same records, and aren't drawn again.
 */
export function CustomFieldInput({ value, onChange, ...editor }: CustomFieldInputProps) {
	const [drafts] = useState(() => new WeakMap<CustomFieldValue, CustomFieldValue>());
	const draft = useMemo(
		() =>
			value?.map((field) => {
				const own = drafts.get(field) ?? copy(field);
				drafts.set(field, own);
				return own;
			}),
		[value, drafts],
	);
	const report = (changed: CustomFieldValue[]) =>
		onChange(
			changed.map((field, at) => {
				const held = value?.[at];
				if (held && isEqual(held, field)) return held;
				// Whoever still holds the former record finds it as it was.
				if (held) drafts.delete(held);
				return copy(field);
			}),
		);
	return <CustomFieldEdit {...editor} customFields={draft} onChange={report} />;
}

interface CustomFieldFormFieldProps extends EditorOptions {
	name?: string;
	defaultValue?: readonly CustomFieldValue[];
	/** Told beside the form. */
	onChange?: (value: CustomFieldValue[]) => void;
}

/**
 * The custom fields of a form. The editor works on a copy: the form still knows what it began with,
 * and a list from the cache stays as the service sent it.
 */
export const CustomFieldFormField = ({
	name = "customFields",
	defaultValue,
	onChange,
	...editor
}: CustomFieldFormFieldProps) => (
	<FormField name={name} defaultValue={defaultValue}>
		{(field) => (
			<CustomFieldInput
				{...editor}
				value={field.value}
				onChange={(changed) => {
					onChange?.(changed);
					field.onChange(changed);
				}}
			/>
		)}
	</FormField>
);
