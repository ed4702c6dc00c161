import type { ReactNode } from "react";

export interface CheckboxGroupValue {
	parentChecked?: boolean;
	/** By the name of each child. */
	childrenChecked: Record<string, boolean>;
}

export interface CheckboxGroupProps {
	/** `Checkbox` elements, each with a name. */
	children?: ReactNode;
	name?: string;
	/** Label of the box that ticks all others; without it there is none. */
	label?: string;
	value?: CheckboxGroupValue;
	onChange?: (value: CheckboxGroupValue) => void;
	disabled?: boolean;
}
