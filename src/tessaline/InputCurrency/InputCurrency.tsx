import { useRef, useState } from "react";
import { useTessalineContext } from "../context";
import { mergeRules } from "../fields";
import { InputText } from "../InputText";
import { useTessalineI18n } from "../i18n";
import { keepCaret } from "../platform/caret";
import { numberKeyboard } from "../platform/numberKeyboard";
import {
	type AmountRules,
	formatAmount,
	NUMBER_VALIDATION_REGEX,
	type TypedAmount,
	typeAmount,
} from "./amount";
import type { InputCurrencyProps } from "./types";

type Stored = number | string | null | undefined;

const isEmpty = (stored: Stored) => stored === null || stored === undefined || stored === "";
const readsTheSame = (one: Stored, other: Stored) =>
	isEmpty(one) || isEmpty(other)
		? isEmpty(one) && isEmpty(other)
		: one === other || Number(one) === Number(other);

/** A field for money. The form holds exactly the amount shown, as a text with ".". */
export function InputCurrency({
	value,
	defaultValue,
	showCurrencySymbol = true,
	maxDecimalPlaces = 5,
	maxLength = 10,
	keyboard,
	validations,
	onChange,
	onBlur,
	...props
}: InputCurrencyProps) {
	const { t } = useTessalineI18n();
	const { locale, floatSeparators, currencySymbol } = useTessalineContext();
	const rules: AmountRules = { locale, separators: floatSeparators, maxLength, maxDecimalPlaces };

	const [typed, setTyped] = useState<TypedAmount>();
	const shown = useRef("");
	const toText = (stored: Stored) => {
		const isTyped = typed && readsTheSame(stored, typed.value);
		shown.current = isTyped ? typed.text : formatAmount(stored, rules);
		return shown.current;
	};
	const toStored = (text = "") => {
		const next = typeAmount({ ...typed, text: shown.current, value: "" }, text, rules);
		keepCaret(text, next.text);
		setTyped(next);
		return next.value;
	};

	/** An empty amount reads as 0 once the field is left; the form goes on holding nothing. */
	const leave = () => {
		onBlur?.();
		if (shown.current === "") setTyped({ text: "0", value: "" });
		else setTyped((last) => last && { ...last, doubtful: false });
	};

	return (
		<InputText
			{...props}
			value={value as string}
			defaultValue={defaultValue as string}
			keyboard={numberKeyboard(keyboard)}
			prefix={showCurrencySymbol && currencySymbol ? { label: currencySymbol } : undefined}
			transform={{ input: toText, output: toStored }}
			onChangeText={onChange}
			onBlur={leave}
			validations={mergeRules(
				{ pattern: { value: NUMBER_VALIDATION_REGEX, message: t("errors.notANumber") } },
				validations,
			)}
		/>
	);
}
