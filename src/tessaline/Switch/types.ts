export interface BaseSwitchProps {
	name?: string;
	/** Takes precedence over the form's value; null counts as omitted. */
	value?: boolean | null;
	defaultValue?: boolean;
	onValueChange?: (on: boolean) => void;
	disabled?: boolean;
	accessibilityLabel?: string;
}

export interface SwitchProps extends BaseSwitchProps {
	label?: string;
	description?: string;
}
