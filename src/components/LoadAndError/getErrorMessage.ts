import { ServerError } from "@apollo/client/errors";
import type { IntlShape } from "react-intl";
import { commonMessages } from "@/intl";
import { isNetworkFailure } from "@/utils/network";
import { messages } from "./messages";

/** What failed: nothing, something without details, or an error. */
export type ViewError = { message?: string } | boolean | null | undefined;

export function getErrorMessage(
	error: ViewError,
	formatMessage: IntlShape["formatMessage"],
): string | undefined {
	if (!error) return undefined;
	if (error === true) return formatMessage(commonMessages.defaultError);
	// A refused or broken-off request; the service's own words come as errors of another kind.
	if (isNetworkFailure(error) || ServerError.is(error))
		return formatMessage(messages.defaultNetworkError);
	return error.message || formatMessage(commonMessages.defaultError);
}
