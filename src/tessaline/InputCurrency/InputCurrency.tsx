import { useTessalineContext } from "../context";
import { mergeRules } from "../fields";
import { InputText } from "../InputText";
import { useTessalineI18n } from "../i18n";
import { getNumberKeyboard } from "../platform/getNumberKeyboard";
import { NUMBER_VALIDATION_REGEX } from "./amount";
import type { InputCurrencyProps } from "./types";
import { useTypedAmount } from "./useTypedAmount";

/** A field for money. The form contains exactly the shown amount, as a string with ".". */
export function InputCurrency({
	value,
	defaultValue,
	showCurrencySymbol = true,
	maxDecimalPlaces = 5,
	maxLength = 10,
	keyboard,
	validations,
	onChange,
	onFocus,
	onBlur,
	...props
}: InputCurrencyProps) {
	const { t } = useTessalineI18n();
	const { floatSeparators, currencySymbol } = useTessalineContext();
	const amount = useTypedAmount({
		rules: { separators: floatSeparators, maxLength, maxDecimalPlaces },
	});
	return (
		<InputText
			{...props}
			ref={amount.ref}
			value={value as string}
			defaultValue={defaultValue as string}
			keyboard={getNumberKeyboard(keyboard)}
			prefix={showCurrencySymbol && currencySymbol ? { label: currencySymbol } : undefined}
			transform={amount.transform}
			onChangeText={onChange}
			onFocus={(event) => {
				amount.onFocus();
				onFocus?.(event);
			}}
			onBlur={() => {
				onBlur?.();
				amount.onBlur();
			}}
			validations={mergeRules(
				{ pattern: { value: NUMBER_VALIDATION_REGEX, message: t("errors.notANumber") } },
				validations,
			)}
		/>
	);
}
