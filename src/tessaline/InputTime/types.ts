import type { ValidationRules } from "../fields";
import type { Clearable } from "../InputFieldWrapper";

export interface InputTimeProps {
	value?: Date | string | null;
	name?: string;
	validations?: ValidationRules;
	/** Nothing, or null in a form, when it is cleared. */
	onChange?: (value?: Date | null) => void;
	placeholder?: string;
	emptyValueLabel?: string;
	clearable?: Clearable;
	/** Minute steps of 5, or of 1 with "granular". */
	type?: "scheduling" | "granular";
	showIcon?: boolean;
	showMiniLabel?: boolean;
	disabled?: boolean;
	invalid?: boolean | string;
}
