import isEqual from "fast-deep-equal";
import { useMemo, useState } from "react";
import { useFormContext } from "react-hook-form";
import { FormField } from "@/tessaline";
import { type CustomFieldValue, haveSameDisplay } from "@/utils/customFields";
import { CustomFieldEdit, type CustomFieldEditProps } from "./CustomFieldEdit";

/** Copies everything that the editor mutates. */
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
 * Edits a list without mutating it: each change reports a new list. The unchanged fields stay the same objects,
 * and aren't rerendered.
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
				// The previous record stays unchanged for others that still use it.
				if (held) drafts.delete(held);
				return copy(field);
			}),
		);
	return <CustomFieldEdit {...editor} customFields={draft} onChange={report} />;
}

interface CustomFieldFormFieldProps extends EditorOptions {
	name?: string;
	defaultValue?: readonly CustomFieldValue[];
	/** Called for each change, besides the form's own update. */
	onChange?: (value: CustomFieldValue[]) => void;
}

/**
 * The custom fields of a form. The editor works on a copy, so the form keeps its initial values, and a list
 * from the cache isn't mutated.
 */
export const CustomFieldFormField = ({
	name = "customFields",
	defaultValue,
	onChange,
	...editor
}: CustomFieldFormFieldProps) => {
	const { setValue } = useFormContext();
	return (
		<FormField name={name} defaultValue={defaultValue}>
			{(field) => (
				<CustomFieldInput
					{...editor}
					value={field.value}
					onChange={(changed) => {
						onChange?.(changed);
						// A dropdown that takes its first option is saved like that, but the user has nothing to lose yet.
						if (haveSameDisplay(changed, field.value)) setValue(name, changed);
						else field.onChange(changed);
					}}
				/>
			)}
		</FormField>
	);
};
