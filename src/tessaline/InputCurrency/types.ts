import type { InputTextProps } from "../InputText";

export interface InputCurrencyProps
	extends Omit<
		InputTextProps,
		"ref" | "value" | "defaultValue" | "onChangeText" | "prefix" | "transform"
	> {
	value?: number | string | null;
	defaultValue?: number | string;
	/** Always a text with ".", such as "12.5": the same that the form holds. */
	onChange?: (value: string) => void;
	showCurrencySymbol?: boolean;
	/** Most digits after the decimal sign. */
	maxDecimalPlaces?: number;
	/** Most digits before the decimal sign. */
	maxLength?: number;
}
