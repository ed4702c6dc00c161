import { useIntl } from "react-intl";
import { Checkbox, InputText, type ValidationRules } from "@/tessaline";
import { MAX_NAME_ON_CARD_LENGTH } from "../NameInputs";
import { messages } from "./messages";

const PRINTABLE_CHARACTERS_REGEX = /^[a-zA-Z0-9'.,-/\s]*$/;

export function useBusinessNameOnCardValidations(enableBusinessName: boolean): {
	businessName: ValidationRules;
} {
	const { formatMessage } = useIntl();
	if (!enableBusinessName) return { businessName: {} };
	return {
		businessName: {
			required: formatMessage(messages.businessNameRequired),
			maxLength: {
				value: MAX_NAME_ON_CARD_LENGTH,
				message: formatMessage(messages.nameOnCardMax24),
			},
			pattern: {
				value: PRINTABLE_CHARACTERS_REGEX,
				message: formatMessage(messages.businessNameInvaldCharacters),
			},
		},
	};
}

/** Phones type a curly apostrophe, which can't be printed on a card. */
export const replaceApostrophes = (text = "") => text.replaceAll("’", "'");

interface BusinessNameOnCardProps {
	enableBusinessName: boolean;
	onCheckboxChange: () => void;
}

/** Whether the business's name is printed on the cards, and which name. */
export function BusinessNameOnCard({
	enableBusinessName,
	onCheckboxChange,
}: BusinessNameOnCardProps) {
	const { formatMessage } = useIntl();
	const { businessName } = useBusinessNameOnCardValidations(enableBusinessName);
	return (
		<>
			<Checkbox
				name="enableBusinessName"
				label={formatMessage(messages.businessNameCheckboxLabel)}
				checked={enableBusinessName}
				onChange={onCheckboxChange}
			/>
			<InputText
				name="businessName"
				placeholder={formatMessage(messages.businessNamePlaceholder)}
				disabled={!enableBusinessName}
				clearable="always"
				autoCorrect={false}
				transform={{ output: replaceApostrophes }}
				validations={businessName}
			/>
		</>
	);
}
