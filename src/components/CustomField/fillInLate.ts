import { type FieldValues, get, type UseFormReturn } from "react-hook-form";
import { beginningsOf, fillIn } from "@/tessaline";
import { type CustomFieldValue, takeDefaults } from "@/utils/customFields";

/**
 * Adds the business's custom fields to the form of a new record that opened without them, e.g. offline. Of a
 * draft's answers, only those to existing fields are kept.
 */
export function fillInLate<Values extends FieldValues>(
	form: UseFormReturn<Values>,
	customFields: CustomFieldValue[],
	name = "customFields",
): void {
	// The form's other values don't matter here.
	const someForm = form as unknown as UseFormReturn<FieldValues>;
	const { control, getValues, setValue } = someForm;
	const begun: CustomFieldValue[] | undefined = get(beginningsOf(control), name);
	if (begun?.length) return;
	const held: CustomFieldValue[] = getValues(name) ?? [];
	fillIn(someForm, { [name]: customFields });
	if (held.length)
		setValue(name, takeDefaults(held, undefined, customFields), { shouldDirty: true });
}
