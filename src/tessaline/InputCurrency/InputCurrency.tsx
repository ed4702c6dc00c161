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
	const current = useRef<{ stored?: Stored; text: string }>({ text: "" });
	const toText = (stored: Stored) => {
		const text =
			typed && readsTheSame(stored, typed.value) ? typed.text : formatAmount(stored, rules);
		current.current = { stored, text };
		return text;
	};
	const toStored = (text = "") => {
		const shown = current.current.text;
		const before = typed?.text === shown ? typed : { text: shown, value: "" };
		const next = typeAmount(before, text, rules);
		keepCaret(text, next.text);
		setTyped(next);
		return next.value;
	};

	/** An empty amount reads as 0 once the field is left; the form goes on holding nothing. */
	const leave = () => {
		onBlur?.();
		setTyped((last) =>
			isEmpty(current.current.stored)
				? { text: "0", value: "" }
				: last && { text: last.text, value: last.value },
		);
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
