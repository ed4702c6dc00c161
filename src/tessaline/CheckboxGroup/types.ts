import type { ReactNode } from "react";

export interface CheckboxGroupValue {
	parentChecked?: boolean;
	/** The states by the children's names. */
	childrenChecked: Record<string, boolean>;
}

export interface CheckboxGroupProps {
	/** `Checkbox` elements, each with a name. */
	children?: ReactNode;
	name?: string;
	/** The label of the box that ticks all others. Without it there is no such box. */
	label?: string;
	onChange?: (value: CheckboxGroupValue) => void;
}
