import type { ReactElement } from "react";
import type { ValidationRules } from "../fields";

export interface OptionProps {
	value: string;
	children: string;
}

type OptionElements =
	ReactElement<OptionProps> | false | null | undefined | readonly OptionElements[];

export interface SelectProps {
	/** `Option` elements. */
	children?: OptionElements;
	name?: string;
	/** Takes precedence over the form's value; null counts as omitted. */
	value?: string | null;
	defaultValue?: string;
	onChange?: (value: string) => void;
	validations?: ValidationRules;
	placeholder?: string;
	label?: string;
	assistiveText?: string;
	disabled?: boolean;
	invalid?: boolean;
	accessibilityLabel?: string;
	testID?: string;
}
