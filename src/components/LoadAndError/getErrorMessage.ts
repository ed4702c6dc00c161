import { ServerError } from "@apollo/client/errors";
import type { IntlShape } from "react-intl";
import { commonMessages } from "@/intl";
import {
	CHANGE_UNCONFIRMED,
	type FormSubmitError,
	NOT_THERE,
	PHONE_FULL,
	UNCONFIRMED,
} from "@/tessaline";
import { isNetworkFailure, outcomeOf } from "@/utils/network";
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

	const isSave = "errorType" in error;
	const cause = isSave && "networkErrors" in error ? { message: error.networkErrors } : error;
	if ("message" in cause && cause.message === UNCONFIRMED)
		return formatMessage(messages.unconfirmed);
	if ("message" in cause && cause.message === NOT_THERE)
		return formatMessage(commonMessages.recordGone);
	if ("message" in cause && cause.message === PHONE_FULL)
		return formatMessage(commonMessages.phoneHasNoRoom);
	const hasNoAnswer = "message" in cause && cause.message === CHANGE_UNCONFIRMED;
	if (hasNoAnswer || error instanceof NoAccessToken || isNetworkFailure(cause))
		return formatMessage(messages.defaultNetworkError);
	// Only the message of a refusal is written for users.
	if (!isSave) return (outcomeOf(error) === "refused" && error.message) || somethingWrong;
	const reasons = "userErrors" in error ? Object.values(error.userErrors) : error.reasons;
	return reasons?.join("\n") || somethingWrong;
}
