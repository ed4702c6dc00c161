import type { InputTextProps } from "../InputText";

export interface InputSearchProps extends Omit<InputTextProps, "onChangeText"> {
	/** Every change at once. */
	onChange: (text: string) => void;
	/** The value, once it has not changed for `wait` milliseconds. */
	onDebouncedChange: (text: string) => void;
	wait?: number;
	value?: string;
}

export interface FilterButtonProps {
	accessibilityLabel: string;
	onClick: () => void;
}
