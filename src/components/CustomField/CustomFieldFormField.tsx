import isEqual from "fast-deep-equal";
import { useMemo, useState } from "react";
import { useFormContext } from "react-hook-form";
import { FormField } from "@/tessaline";
import { type CustomFieldValue, haveSameDisplay } from "@/utils/customFields";
import { CustomFieldEdit, type CustomFieldEditProps } from "./CustomFieldEdit";

/** Copies everything that the editor mutates. */
const copyField = (field: CustomFieldValue): CustomFieldValue => ({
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
export function CustomFieldInput({ value, onChange, ...editorOptions }: CustomFieldInputProps) {
	const [copyByField] = useState(() => new WeakMap<CustomFieldValue, CustomFieldValue>());
	const fieldCopies = useMemo(
		() =>
			value?.map((field) => {
				const fieldCopy = copyByField.get(field) ?? copyField(field);
				copyByField.set(field, fieldCopy);
				return fieldCopy;
			}),
		[value, copyByField],
	);
	const reportChange = (editedCopies: CustomFieldValue[]) => {
		const newFields = editedCopies.map((editedCopy, index) => {
			const field = value?.[index];
			if (field && isEqual(field, editedCopy)) return field;
			// The copy no longer equals its field. If the list contains that field again, it gets a new copy.
			if (field) copyByField.delete(field);
			return copyField(editedCopy);
		});
		onChange(newFields);
	};
	return <CustomFieldEdit {...editorOptions} customFields={fieldCopies} onChange={reportChange} />;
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
	...editorOptions
}: CustomFieldFormFieldProps) => {
	const { setValue } = useFormContext();
	return (
		<FormField name={name} defaultValue={defaultValue}>
			{(field) => (
				<CustomFieldInput
					{...editorOptions}
					value={field.value}
					onChange={(newFields) => {
						onChange?.(newFields);
						// A dropdown that takes its first option is saved like that, but the user has nothing to lose yet.
						if (haveSameDisplay(newFields, field.value)) setValue(name, newFields);
						else field.onChange(newFields);
					}}
				/>
			)}
		</FormField>
	);
};
