import { useState } from "react";
import { useIntl } from "react-intl";
import { TipCard } from "@/components/TipCard";
import { messages } from "./messages";

/** Shown until it is dismissed, and again on the next visit, in the language of the app. */
export function InvoicingTipCard() {
	const { formatMessage } = useIntl();
	const [isVisible, setIsVisible] = useState(true);
	if (!isVisible) return null;
	const slide = {
		title: formatMessage(messages.invoicingTipCardTitle),
		text: formatMessage(messages.invoicingTipCardText),
	};
	return (
		<TipCard
			slides={[slide]}
			showSlideCounter={false}
			hasCTA={false}
			withOuterSpacing={false}
			onDismiss={() => setIsVisible(false)}
		/>
	);
}
