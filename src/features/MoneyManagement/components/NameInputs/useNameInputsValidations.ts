import { useIntl } from "react-intl";
import { messages } from "./messages";
import { MAX_PRINTED, NO_SPECIAL_CHARS_OR_NUMBERS_REGEX } from "./names";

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
			maxLength: { value: MAX_PRINTED, message: formatMessage(messages.nameOnCardMax24) },
			pattern,
		},
	};
}
