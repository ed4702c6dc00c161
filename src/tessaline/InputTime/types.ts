import type { ValidationRules } from "../fields";
import type { Clearable } from "../InputFieldWrapper";

export interface InputTimeProps {
	value?: Date | string | null;
	name?: string;
	validations?: ValidationRules;
	/** Receives undefined when the field is cleared, or null in a form. */
	onChange?: (value?: Date | null) => void;
	placeholder?: string;
	emptyValueLabel?: string;
	clearable?: Clearable;
	/** The minutes are in steps of 5, or of 1 with "granular". */
	type?: "scheduling" | "granular";
	showIcon?: boolean;
	showMiniLabel?: boolean;
	disabled?: boolean;
	invalid?: boolean | string;
}
