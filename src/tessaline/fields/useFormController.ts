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
	/** Dots lead into nested values. Without a name the field gets one of its own. */
	name?: string;
	/** What the field holds at first. Only null and undefined count as nothing. */
	value?: unknown;
	validations?: ValidationRules;
}

// biome-ignore lint/suspicious/noExplicitAny: a field holds whatever its input stores
export type FormFieldBinding = ControllerRenderProps<any, string>;

interface FormController {
	field: FormFieldBinding;
	error: FieldError | undefined;
}

const UNNAMED = "generatedName--";

/** A field without a name: whoever draws it keeps its value, and the form only hears of it. */
export const isUnnamed = (fieldName: string) => fieldName.startsWith(UNNAMED);

function createOwnForm(name: string, value: unknown): Control {
	const { control } = createFormControl({
		mode: "onTouched",
		defaultValues: value === undefined ? {} : { [name]: value },
	});
	control._state.mount = true;
	return control as Control;
}

export function useSurroundingForm(): Control | null | undefined {
	const control = useContext(SurroundingFormContext);
	// A context may be read after a condition, unlike other hooks; reading this one draws the field
	// again at every change of its form.
	// biome-ignore lint/correctness/useHookAtTopLevel: see above
	return control ?? useFormContext()?.control;
}

/**
 * Binds an input to the field `name` of the form around it, or to a form of its own where there is
 * none. Custom inputs show `field.value`, call `field.onChange(value)` and `field.onBlur()`, and hand
 * `field.ref` what can take the focus.
 */
export function useFormController({
	name,
	value,
	validations,
}: FormControllerOptions): FormController {
	const [generatedName] = useState(() => UNNAMED + createId());
	const fieldName = name || generatedName;
	const first = value ?? undefined;
	const surrounding = useSurroundingForm();
	const [own] = useState(() => (surrounding ? undefined : createOwnForm(fieldName, first)));
	const { field, fieldState } = useController({
		name: fieldName,
		control: surrounding ?? own,
		rules: validations,
		defaultValue: first,
	});
	// What the field starts with is no change of the form, unless somebody has just added the field.
	// biome-ignore lint/correctness/useExhaustiveDependencies: as it appears
	useLayoutEffect(() => {
		if (!surrounding || first === undefined || surrounding._formState.isDirty) return;
		const defaults = surrounding._defaultValues;
		if (get(defaults, fieldName) === undefined) set(defaults, fieldName, first);
	}, []);
	return { field, error: fieldState.error };
}
