import { useState } from "react";
import { useIntl } from "react-intl";
import { TipCard } from "@/components/TipCard";
import { messages } from "./messages";

/** A tip that can be dismissed, in the user's language as all texts are. It is shown again for the next visit. */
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
