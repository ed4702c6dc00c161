import { mergeRules } from "../fields";
import { InputText } from "../InputText";
import { useTessalineI18n } from "../i18n";
import { getNumberKeyboard } from "../platform/getNumberKeyboard";
import type { InputNumberProps } from "./types";
import { NUMBER_PATTERN, useNumberTransform } from "./useNumberTransform";

const returnUnchanged = <T,>(value: T) => value;

/** A field for plain numbers. The form's value is a number, or the typed text if that isn't a number. */
export function InputNumber({
	value,
	defaultValue,
	keyboard,
	transform = {},
	onChange,
	onBlur,
	validations,
	...props
}: InputNumberProps) {
	const { t } = useTessalineI18n();
	const { inputTransform, outputTransform, showAsNumber } = useNumberTransform();
	const { input = returnUnchanged, output = returnUnchanged } = transform;
	return (
		<InputText
			{...props}
			value={value as string}
			defaultValue={defaultValue as string}
			keyboard={getNumberKeyboard(keyboard)}
			transform={{
				input: (stored) => input(inputTransform(stored)),
				output: (typed) => output(outputTransform(typed) as string),
			}}
			onChangeText={onChange}
			onBlur={() => {
				showAsNumber();
				onBlur?.();
			}}
			validations={mergeRules(
				{ pattern: { value: NUMBER_PATTERN, message: t("errors.notANumber") } },
				validations,
			)}
		/>
	);
}
