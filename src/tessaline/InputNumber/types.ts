import type { InputTextProps } from "../InputText";

export interface InputNumberProps
	extends Omit<InputTextProps, "value" | "defaultValue" | "onChangeText"> {
	value?: number | string | null;
	defaultValue?: number | string;
	/** Receives a number if the text is one, otherwise the typed text. */
	onChange?: (value: number | string | undefined) => void;
}
