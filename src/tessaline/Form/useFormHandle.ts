import type { FieldValues, UseFormReturn } from "react-hook-form";
import { useTessalineFormContext } from "../context";
import { type FieldGroups, getChangesSince } from "./changes";
import { fillIn, fillInList } from "./fillIn";
import type { FormHandle, FormProps } from "./types";

interface FormHandleOptions<Values extends FieldValues>
	extends Pick<
		FormHandle<Values>,
		| "submit"
		| "discard"
		| "keepBusyDuring"
		| "saveButtonHeight"
		| "messageBannerHeight"
		| "scrollViewRef"
	> {
	formRef: FormProps<Values>["formRef"];
	formMethods: UseFormReturn<Values>;
	fieldGroups: FieldGroups;
}

/** Gives the screen access to its form, through the form's `formRef`. */
export function useFormHandle<Values extends FieldValues>({
	formRef,
	formMethods,
	fieldGroups,
	...formActions
}: FormHandleOptions<Values>): void {
	const { mergeLists } = useTessalineFormContext();
	if (!formRef) return;
	formRef.current = {
		...formMethods,
		...formActions,
		fillIn(values) {
			for (const [name, value] of Object.entries(values)) {
				const merge = mergeLists?.[name];
				if (merge) fillInList(formMethods, name, value, merge);
				else fillIn(formMethods, { [name]: value } as Partial<Values>);
			}
		},
		getChanges: () =>
			getChangesSince(
				formMethods.control._defaultValues as Partial<Values>,
				formMethods.getValues(),
				fieldGroups,
			),
	};
}
