import type { IntlShape } from "react-intl";
import { FormSubmitErrorType } from "@/tessaline";
import type { HandOverError } from "./LineItemSelector";
import { messages } from "./messages";

interface Failure {
	message?: string;
	errorType?: FormSubmitErrorType;
	networkErrors?: string;
	userErrors?: readonly { message: string }[] | Record<string, string>;
}

/** Openers add a choice in their own ways, and fail in theirs. */
export function describeFailure(
	{ message, errorType, networkErrors, userErrors = {} }: Failure,
	formatMessage: IntlShape["formatMessage"],
): HandOverError {
	if (errorType === FormSubmitErrorType.NetworkError)
		return { title: formatMessage(messages.serverNetworkError), messages: [networkErrors ?? ""] };
	const told = Array.isArray(userErrors)
		? userErrors.map((error) => error.message)
		: Object.values(userErrors);
	return {
		title: formatMessage(messages.serverValidationError),
		messages: message ? [message] : told,
	};
}
