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

/** The reason that the service gives. Without one, the text says whether it could be reached. */
export function getErrorMessage(
	error: ViewError,
	formatMessage: IntlShape["formatMessage"],
): string | undefined {
	if (!error) return undefined;
	const somethingWrong = formatMessage(commonMessages.defaultError);
	// The service has answered, but not with a text for users.
	if (error === true || ServerError.is(error)) return somethingWrong;

	const outcome = saveOutcomeOf(error);
	switch (outcome) {
		case "unconfirmed":
			return formatMessage(messages.unconfirmed);
		case "changeUnconfirmed":
			return formatMessage(messages.defaultNetworkError);
		case "deleted":
			return formatMessage(commonMessages.recordGone);
		case "phoneFull":
			return formatMessage(commonMessages.phoneHasNoRoom);
	}
	const isSave = "errorType" in error;
	const cause = isSave && "networkErrors" in error ? { message: error.networkErrors } : error;
	if (error instanceof NoAccessToken || isNetworkFailure(cause))
		return formatMessage(messages.defaultNetworkError);
	// Only the message of a refusal is written for users.
	if (!isSave) return (outcome === "refused" && error.message) || somethingWrong;
	const reasons = "userErrors" in error ? Object.values(error.userErrors) : error.reasons;
	return reasons?.join("\n") || somethingWrong;
}
