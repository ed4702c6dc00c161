import { ServerError, ServerParseError } from "@apollo/client/errors";
import type { IntlShape } from "react-intl";
import { commonMessages } from "@/intl";
import { isNetworkFailure } from "@/utils/network";
import { NoAccessToken } from "@/utils/service";
import { messages } from "./messages";

/** What failed: nothing, something without details, or an error. */
export type ViewError = { message?: string } | boolean | null | undefined;

export function getErrorMessage(
	error: ViewError,
	formatMessage: IntlShape["formatMessage"],
): string | undefined {
	if (!error) return undefined;
	if (error === true) return formatMessage(commonMessages.defaultError);
	// A refused, unsent or broken-off request; the service's own words come as errors of another kind.
	const isUnanswered =
		ServerError.is(error) || ServerParseError.is(error) || error instanceof NoAccessToken;
	if (isUnanswered || isNetworkFailure(error)) return formatMessage(messages.defaultNetworkError);
	return error.message || formatMessage(commonMessages.defaultError);
}
