import type { InputTextProps } from "../InputText";

export interface InputNumberProps
	extends Omit<InputTextProps, "value" | "defaultValue" | "onChangeText"> {
	value?: number | string | null;
	defaultValue?: number | string;
	/** A number when the text is one, else the text as typed. */
	onChange?: (value: number | string | undefined) => void;
}
