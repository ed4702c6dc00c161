export interface CheckboxProps {
	name?: string;
	label?: string;
	/** Wins over the form's value. */
	checked?: boolean;
	defaultChecked?: boolean;
	onChange?: (checked: boolean) => void;
	disabled?: boolean;
	accessibilityLabel?: string;
}
