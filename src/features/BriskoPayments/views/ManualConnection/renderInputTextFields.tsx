import type { IntlShape } from "react-intl";
import { Masked } from "@/platform/screenSharing";
import { InputText, type InputTextProps } from "@/tessaline";
import type { BankCodeField } from "./bankDetails";
import { messages } from "./messages";

type Validator = (value: string, values: Record<string, string>) => true | string;

/** Keeps keyboards and autofill from remembering the numbers. */
const withoutSuggestions = {
	autoComplete: "off",
	textContentType: "none",
	autoCorrect: false,
	spellCheck: false,
} as const;

/** The four fields, in order. */
export function renderInputTextFields(
	formatMessage: IntlShape["formatMessage"],
	validateAccountNumber: Validator,
	validateConfirmation: Validator,
	bankCode: { field: BankCodeField; validate: Validator },
) {
	const renderField = (
		name: "accountHolderName" | "accountNumber" | "confirmAccountNumber" | BankCodeField,
		validate?: Validator,
		inputProps?: Partial<InputTextProps>,
	) => {
		const placeholder = formatMessage(messages[`${name}Placeholder`]);
		return (
			<Masked key={name}>
				<InputText
					{...withoutSuggestions}
					name={name}
					keyboard="numeric"
					accessibilityLabel={formatMessage(messages[`${name}AccessibilityLabel`])}
					placeholder={placeholder}
					testID={placeholder}
					validations={{
						required: formatMessage(messages[`${name}RequiredInlineError`]),
						validate,
					}}
					{...inputProps}
				/>
			</Masked>
		);
	};
	return [
		renderField("accountHolderName", undefined, { keyboard: "default", autoCapitalize: "words" }),
		renderField(bankCode.field, bankCode.validate),
		renderField("accountNumber", validateAccountNumber),
		renderField("confirmAccountNumber", validateConfirmation),
	];
}
