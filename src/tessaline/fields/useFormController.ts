import { useContext, useLayoutEffect, useState } from "react";
import {
	type Control,
	type ControllerRenderProps,
	createFormControl,
	type FieldError,
	get,
	set,
	useController,
	useFormContext,
} from "react-hook-form";
import { createId } from "./createId";
import type { ValidationRules } from "./mergeRules";
import { SurroundingFormContext } from "./surroundingForm";

export interface FormControllerOptions {
	/** Dots separate the parts of a nested path. Defaults to a unique name. */
	name?: string;
	/** The field's initial value. Only null and undefined count as empty. */
	value?: unknown;
	validations?: ValidationRules;
}

// biome-ignore lint/suspicious/noExplicitAny: a field holds whatever its input stores
export type FormFieldBinding = ControllerRenderProps<any, string>;

interface FormController {
	field: FormFieldBinding;
	error: FieldError | undefined;
}

const GENERATED_NAME_PREFIX = "generatedName--";

/** Whether the field has no name of its own. The caller then keeps its value, and the form is only informed. */
export const isGeneratedName = (fieldName: string) => fieldName.startsWith(GENERATED_NAME_PREFIX);

function createStandaloneForm(name: string, value: unknown): Control {
	const { control } = createFormControl({
		mode: "onTouched",
		defaultValues: value === undefined ? {} : { [name]: value },
	});
	control._state.mount = true;
	return control as Control;
}

export function useSurroundingForm(): Control | null | undefined {
	const control = useContext(SurroundingFormContext);
	// A context can be read conditionally, unlike other hooks. Reading this one re-renders the field at every change of
	// its form.
	// biome-ignore lint/correctness/useHookAtTopLevel: see above
	return control ?? useFormContext()?.control;
}

/**
 * Binds an input to the field `name` of the surrounding form, or without one to a form of its own. Custom inputs show
 * `field.value`, call `field.onChange(value)` and `field.onBlur()`, and pass `field.ref` to the element that can be
 * focused.
 */
export function useFormController({
	name,
	value,
	validations,
}: FormControllerOptions): FormController {
	const [generatedName] = useState(() => GENERATED_NAME_PREFIX + createId());
	const fieldName = name || generatedName;
	const initialValue = value ?? undefined;
	const surroundingForm = useSurroundingForm();
	const [standaloneForm] = useState(() =>
		surroundingForm ? undefined : createStandaloneForm(fieldName, initialValue),
	);
	const { field, fieldState } = useController({
		name: fieldName,
		control: surroundingForm ?? standaloneForm,
		rules: validations,
		defaultValue: initialValue,
	});
	// The field's initial value doesn't count as a change, unless the user has just added the field.
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs only when mounting
	useLayoutEffect(() => {
		if (!surroundingForm || initialValue === undefined || surroundingForm._formState.isDirty)
			return;
		const defaults = surroundingForm._defaultValues;
		if (get(defaults, fieldName) === undefined) set(defaults, fieldName, initialValue);
	}, []);
	return { field, error: fieldState.error };
}
