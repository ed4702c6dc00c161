import { type FieldValues, get, type UseFormReturn } from "react-hook-form";
import { beginningsOf, fillIn } from "@/tessaline";
import { type CustomFieldValue, takeDefaults } from "@/utils/customFields";

/**
 * The business's own fields, once they are known, for the form of a new record that opened without any: there was
 * no network, or there are none. Of what a draft had answered the rest is no longer asked for.
 */
export function fillInLate<Values extends FieldValues>(
	form: UseFormReturn<Values>,
	customFields: CustomFieldValue[],
	name = "customFields",
): void {
	// Whatever else it holds.
	const someForm = form as unknown as UseFormReturn<FieldValues>;
	const { control, getValues, setValue } = someForm;
	const begun: CustomFieldValue[] | undefined = get(beginningsOf(control), name);
	if (begun?.length) return;
	const held: CustomFieldValue[] = getValues(name) ?? [];
	fillIn(someForm, { [name]: customFields });
	if (held.length)
		setValue(name, takeDefaults(held, undefined, customFields), { shouldDirty: true });
}
