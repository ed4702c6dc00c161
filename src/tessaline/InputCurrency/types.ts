import type { InputTextProps } from "../InputText";

export interface InputCurrencyProps
	extends Omit<
		InputTextProps,
		"ref" | "value" | "defaultValue" | "onChangeText" | "prefix" | "transform"
	> {
	value?: number | string | null;
	defaultValue?: number | string;
	/** Receives the form's value: always a string with ".", such as "12.5". */
	onChange?: (value: string) => void;
	showCurrencySymbol?: boolean;
	/** The maximum number of digits after the decimal separator. */
	maxDecimalPlaces?: number;
	/** The maximum number of digits before the decimal separator. */
	maxLength?: number;
}
