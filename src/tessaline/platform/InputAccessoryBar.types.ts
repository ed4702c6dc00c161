export interface InputAccessoryBarProps {
	inputAccessoryID: string;
	/** Whether its field is being edited. */
	isActive: boolean;
	canFocusNext: boolean;
	onFocusNext: () => void;
}
