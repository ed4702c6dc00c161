import type { ReactNode } from "react";

export interface PickerOption {
	label: string;
	value: string;
	isActive: boolean;
}

export interface OptionPickerProps {
	/** The visible field. */
	children?: ReactNode;
	options: PickerOption[];
	disabled?: boolean;
	invalid?: boolean;
	onChange: (value: string) => void;
	onFocusChange?: (isFocused: boolean) => void;
	/** The field's text for screen readers, which treat it as one element. */
	label: string;
	valueText: string;
	hint: string;
	testID: string;
}
