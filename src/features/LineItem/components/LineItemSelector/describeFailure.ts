import type { IntlShape } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { saveOutcomeOf } from "@/graphql/submit";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import type { SelectionError } from "./LineItemSelector";
import { messages } from "./messages";

export type SelectionFailure =
	Error | FormSubmitError | { userErrors: readonly { message: string }[] };

/** Each screen that opens the list adds a selection with its own function, and rejects with its own kind of error. */
export function describeFailure(
	failure: SelectionFailure,
	formatMessage: IntlShape["formatMessage"],
): SelectionError {
	const title = formatMessage(messages.serverValidationError);
	if ("userErrors" in failure && !("errorType" in failure)) {
		return { title, messages: failure.userErrors.map(({ message }) => message) };
	}
	const hasNoResponse =
		"errorType" in failure &&
		failure.errorType === FormSubmitErrorType.NetworkError &&
		(saveOutcomeOf(failure) === "unconfirmed" ||
			isNetworkFailure({ message: failure.networkErrors }));
	return {
		title: hasNoResponse ? formatMessage(messages.serverNetworkError) : title,
		messages: [getErrorMessage(failure, formatMessage) ?? ""],
	};
}
