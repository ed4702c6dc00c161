export interface SwitchControlProps {
	isOn: boolean;
	onChange: (on: boolean) => void;
	disabled?: boolean;
	accessibilityLabel?: string;
	/** On phones only: browsers read the words beside it. */
	accessibilityHint?: string;
}
