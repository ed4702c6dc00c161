import { useEffect } from "react";
import { useIntl } from "react-intl";
import { TipCard } from "@/components/TipCard";
import { useOnboardingState } from "@/hooks/useOnboardingState";
import {
	COMPLETED_INVOICE_PREVIEW_ONBOARDING,
	COMPLETED_QUOTE_PREVIEW_ONBOARDING,
	DISMISSED_INVOICE_PREVIEW_ONBOARDING,
	DISMISSED_QUOTE_PREVIEW_ONBOARDING,
	recordEvent,
	VIEWED_INVOICE_PREVIEW_ONBOARDING,
	VIEWED_QUOTE_PREVIEW_ONBOARDING,
} from "@/utils/analytics";
import { messages } from "./messages";

const tips = {
	quote: {
		flag: "QuotePreview",
		text: messages.quoteOnboardingMessage,
		viewed: VIEWED_QUOTE_PREVIEW_ONBOARDING,
		dismissed: DISMISSED_QUOTE_PREVIEW_ONBOARDING,
		completed: COMPLETED_QUOTE_PREVIEW_ONBOARDING,
	},
	invoice: {
		flag: "InvoicePreview",
		text: messages.invoiceOnboardingMessage,
		viewed: VIEWED_INVOICE_PREVIEW_ONBOARDING,
		dismissed: DISMISSED_INVOICE_PREVIEW_ONBOARDING,
		completed: COMPLETED_INVOICE_PREVIEW_ONBOARDING,
	},
} as const;

/** Explains the preview once. */
export function ReviewTip({ of }: { of: keyof typeof tips }) {
	const { formatMessage } = useIntl();
	const [flags, complete] = useOnboardingState();
	const { flag, text, viewed, dismissed, completed } = tips[of];
	const isShown = flags[flag];
	useEffect(() => {
		if (isShown) recordEvent({ name: viewed });
	}, [isShown, viewed]);
	if (!isShown) return null;
	const hideTip = (eventName: string) => {
		complete(flag);
		recordEvent({ name: eventName });
	};
	return (
		<TipCard
			slides={[{ text: formatMessage(text) }]}
			onDismiss={() => hideTip(dismissed)}
			onFinish={() => hideTip(completed)}
		/>
	);
}
