export interface SwitchControlProps {
	isOn: boolean;
	onChange: (on: boolean) => void;
	disabled?: boolean;
	accessibilityLabel?: string;
}
