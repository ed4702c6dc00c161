export interface InputAccessoryBarProps {
	inputAccessoryID: string;
	/** Whether the bar's field is being edited. */
	isActive: boolean;
	canFocusNext: boolean;
	onFocusNext: () => void;
}
