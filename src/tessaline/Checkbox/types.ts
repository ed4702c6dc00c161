export interface CheckboxProps {
	name?: string;
	label?: string;
	/** Takes precedence over the form's value. */
	checked?: boolean;
	defaultChecked?: boolean;
	/** The box represents several items of which some are checked. Shows a dash, unless `checked` is true. */
	isPartlyChecked?: boolean;
	onChange?: (checked: boolean) => void;
	disabled?: boolean;
	accessibilityLabel?: string;
}

export interface CheckboxMarkProps {
	/** "mixed" shows a dash. */
	checked: boolean | "mixed";
	disabled?: boolean;
}
