export interface InputAccessoryBarProps {
	inputAccessoryID: string;
	canFocusNext: boolean;
	onFocusNext: () => void;
}
