import type { InputTextProps } from "../InputText";

export interface InputSearchProps extends Omit<InputTextProps, "onChangeText"> {
	/** Called at every change. */
	onChange: (text: string) => void;
	/** Called when the value hasn't changed for `wait` milliseconds. */
	onDebouncedChange: (text: string) => void;
	wait?: number;
	value?: string;
}

export interface FilterButtonProps {
	accessibilityLabel: string;
	onClick: () => void;
}
