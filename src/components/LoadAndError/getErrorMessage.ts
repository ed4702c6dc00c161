import { ServerError } from "@apollo/client/errors";
import type { IntlShape } from "react-intl";
import { saveOutcomeOf } from "@/graphql/submit";
import { commonMessages } from "@/intl";
import type { FormSubmitError } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { NoAccessToken } from "@/utils/service";
import { messages } from "./messages";

/** No error, one without details (true), an error object, or what a form's save rejects with. */
export type ViewError = { message?: string } | FormSubmitError | boolean | null | undefined;

/** Whether the service couldn't be reached, or hasn't answered. */
export function isConnectionError(error: ViewError): boolean {
	if (!error || error === true || ServerError.is(error)) return false;
	if (error instanceof NoAccessToken || saveOutcomeOf(error) === "changeUnconfirmed") return true;
	const isFailedSave = "errorType" in error && "networkErrors" in error;
	return isNetworkFailure(isFailedSave ? { message: error.networkErrors } : error);
}

/** The reason that the service gives. Without one, the text says whether it could be reached. */
export function getErrorMessage(
	error: ViewError,
	formatMessage: IntlShape["formatMessage"],
): string | undefined {
	if (!error) return undefined;
	const somethingWrong = formatMessage(commonMessages.defaultError);
	// The service has answered, but not with a text for users.
	if (error === true || ServerError.is(error)) return somethingWrong;

	if (isConnectionError(error)) return formatMessage(messages.defaultNetworkError);

	const outcome = saveOutcomeOf(error);
	switch (outcome) {
		case "unconfirmed":
			return formatMessage(messages.unconfirmed);
		case "deleted":
			return formatMessage(commonMessages.recordGone);
		case "phoneFull":
			return formatMessage(commonMessages.phoneHasNoRoom);
	}
	// Only the message of a refusal is written for users.
	if (!("errorType" in error)) return (outcome === "refused" && error.message) || somethingWrong;
	const reasons = "userErrors" in error ? Object.values(error.userErrors) : error.reasons;
	return reasons?.join("\n") || somethingWrong;
}
