import { memo } from "react";
import type { FormItemFields } from "@/providers/FormSubmissionQueue/questions";
import { FieldInput, type FieldInputSettings } from "./FieldInput/FieldInput";
import { FieldView } from "./FieldView/FieldView";

interface FormItemProps extends FieldInputSettings {
	item: FormItemFields;
	/** Shows an input instead of the answer. */
	editState: boolean;
	useLabelAsPlaceholder?: boolean;
}

/** One question. */
export const FormItem = memo(function FormItem({ item, editState, ...settings }: FormItemProps) {
	return editState ? <FieldInput {...settings} field={item} /> : <FieldView field={item} />;
});
