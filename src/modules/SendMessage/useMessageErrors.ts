import { useState } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { unconfirmedMessages } from "@/components/UnconfirmedMessage";
import { saveOutcomeOf } from "@/graphql/submit";
import { commonMessages } from "@/intl";
import type { FormBannerErrors } from "@/tessaline";
import { TextChangedError } from "./checkProposedText";
import { messages } from "./messages";

interface MessageErrorsInput {
	/** The title above the service's reasons for a refusal. */
	getRefusalTitle: (numErrors: number) => string;
	/** Whether something that the form shows couldn't be loaded. */
	hasLoadingFailed: boolean;
}

/** The errors of a message's form: something couldn't be loaded, or the message wasn't sent, or may have been sent. */
export function useMessageErrors({ getRefusalTitle, hasLoadingFailed }: MessageErrorsInput) {
	const { formatMessage } = useIntl();
	const [lastErrors, setLastErrors] = useState<FormBannerErrors>({});
	const hasLastError = lastErrors.networkError || lastErrors.bannerError;
	const loadErrors = { bannerError: { title: formatMessage(commonMessages.defaultError) } };

	const showBanner = (title: string, texts: string[]) =>
		setLastErrors({ bannerError: { title, messages: texts } });

	function onSubmitError(error: unknown): void {
		if (saveOutcomeOf(error) === "messageUnconfirmed") {
			const details = formatMessage(unconfirmedMessages.details);
			showBanner(formatMessage(unconfirmedMessages.title), [details]);
			return;
		}
		if (error instanceof TextChangedError) {
			const details = formatMessage(messages.textChangedDetails);
			showBanner(formatMessage(messages.textChangedTitle), [details]);
			return;
		}
		const { userErrors } = (error ?? {}) as { userErrors?: Record<string, string> };
		const reasons = userErrors
			? Object.values(userErrors)
			: [getErrorMessage(error as Error, formatMessage) ?? ""];
		showBanner(getRefusalTitle(reasons.length), reasons);
	}
	return {
		bannerErrors: hasLoadingFailed && !hasLastError ? loadErrors : lastErrors,
		showLoadError: () => setLastErrors(loadErrors),
		clearErrors: () => setLastErrors({}),
		onSubmitError,
	};
}
