import { useState } from "react";
import { useIntl } from "react-intl";
import { getErrorMessage } from "@/components/LoadAndError";
import { unconfirmedMessages } from "@/components/UnconfirmedMessage";
import { saveOutcomeOf } from "@/graphql/submit";
import type { FormBannerErrors } from "@/tessaline";
import { TextChangedError } from "./checkProposedText";
import { messages } from "./messages";

/** The errors of a message's form: it wasn't sent, or may have been sent. */
export function useMessageErrors(titleOf: (numErrors: number) => string) {
	const { formatMessage } = useIntl();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>({});

	const showBanner = (title: string, texts: string[]) =>
		setBannerErrors({ bannerError: { title, messages: texts } });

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
		showBanner(titleOf(reasons.length), reasons);
	}
	return { bannerErrors, setBannerErrors, onSubmitError };
}
