export interface SwitchControlProps {
	isOn: boolean;
	onChange: (on: boolean) => void;
	disabled?: boolean;
	accessibilityLabel?: string;
	/** Only for phones; browsers read the text beside it. */
	accessibilityHint?: string;
}
