import { useIntl } from "react-intl";
import { messages } from "./messages";
import { MAX_NAME_ON_CARD_LENGTH, NO_SPECIAL_CHARS_OR_NUMBERS_REGEX } from "./nameOnCard";

export function useNameInputsValidations(hasNameOnCard: boolean) {
	const { formatMessage } = useIntl();
	const pattern = {
		value: NO_SPECIAL_CHARS_OR_NUMBERS_REGEX,
		message: formatMessage(messages.nameOnCardInvalidCharacters),
	};
	return {
		firstName: { required: formatMessage(messages.firstNameRequired), pattern },
		lastName: { required: formatMessage(messages.lastNameRequired), pattern },
		nameOnCard: {
			required: hasNameOnCard && formatMessage(messages.nameOnCardRequired),
			maxLength: {
				value: MAX_NAME_ON_CARD_LENGTH,
				message: formatMessage(messages.nameOnCardMax24),
			},
			pattern,
		},
	};
}
