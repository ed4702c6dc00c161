export interface CheckboxProps {
	name?: string;
	label?: string;
	/** Wins over the form's value. */
	checked?: boolean;
	defaultChecked?: boolean;
	/** Stands for several things of which some are checked: a dash, until it is checked itself. */
	isPartlyChecked?: boolean;
	onChange?: (checked: boolean) => void;
	disabled?: boolean;
	accessibilityLabel?: string;
}

export interface CheckboxMarkProps {
	/** "mixed" draws a dash. */
	checked: boolean | "mixed";
	disabled?: boolean;
}
