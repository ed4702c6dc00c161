import { useState } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { unansweredMessages } from "@/components/UnansweredMessage";
import { MessageUnconfirmedError } from "@/graphql/submit";
import { type FormBannerErrors, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { TextChanged } from "./checkProposedText";
import { messages } from "./messages";

/** The errors of a message's form: it wasn't sent, or may have been sent. */
export function useMessageErrors(titleOf: (numErrors: number) => string) {
	const { formatMessage } = useIntl();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>({});

	function onSubmitError(error: FormSubmitError | Error): void {
		if (error instanceof MessageUnconfirmedError)
			setBannerErrors({
				bannerError: {
					title: formatMessage(unansweredMessages.unansweredTitle),
					messages: [formatMessage(unansweredMessages.unansweredDetails)],
				},
			});
		if (error instanceof TextChanged)
			setBannerErrors({
				bannerError: {
					title: formatMessage(messages.textChangedTitle),
					messages: [formatMessage(messages.textChangedDetails)],
				},
			});
		if (!("errorType" in error)) return;
		const told =
			error.errorType === FormSubmitErrorType.UserError
				? Object.values(error.userErrors)
				: [getErrorMessage(error, formatMessage) ?? ""];
		setBannerErrors({ bannerError: { title: titleOf(told.length), messages: told } });
	}
	return { bannerErrors, setBannerErrors, onSubmitError };
}
