import { useState } from "react";
import { useIntl } from "react-intl";
import { unansweredMessages } from "@/components/UnansweredMessage";
import { UnansweredMessage } from "@/graphql/submit";
import { type FormBannerErrors, type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** What a message's form says when it wasn't sent, or perhaps was. */
export function useMessageErrors(titleOf: (numErrors: number) => string) {
	const { formatMessage } = useIntl();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>({});

	function onSubmitError(error: FormSubmitError | Error): void {
		if (error instanceof UnansweredMessage)
			setBannerErrors({
				bannerError: {
					title: formatMessage(unansweredMessages.unansweredTitle),
					messages: [formatMessage(unansweredMessages.unansweredDetails)],
				},
			});
		if (!("errorType" in error)) return;
		if (error.errorType === FormSubmitErrorType.NetworkError)
			return setBannerErrors({ networkError: error.networkErrors });
		const told = Object.values(error.userErrors);
		setBannerErrors({ bannerError: { title: titleOf(told.length), messages: told } });
	}
	return { bannerErrors, setBannerErrors, onSubmitError };
}
