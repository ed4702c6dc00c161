import type { ValidationRules } from "../fields";
import type { Clearable } from "../InputFieldWrapper";

export interface InputDateProps {
	value?: Date | string | null;
	defaultValue?: Date | string;
	name?: string;
	validations?: ValidationRules;
	onChange?: (value?: Date | null) => void;
	placeholder?: string;
	emptyValueLabel?: string;
	clearable?: Clearable;
	minDate?: Date;
	maxDate?: Date;
	showMiniLabel?: boolean;
	disabled?: boolean;
	invalid?: boolean | string;
	accessibilityLabel?: string;
}
