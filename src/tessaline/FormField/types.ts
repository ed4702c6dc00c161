import type { ReactNode } from "react";
import type { FieldError } from "react-hook-form";
import type { FormFieldBinding, ValidationRules } from "../fields";

export interface FormFieldProps {
	name: string;
	defaultValue?: unknown;
	validations?: ValidationRules;
	children: (field: FormFieldBinding, error?: FieldError) => ReactNode;
}
