import { useIntl } from "react-intl";
import { CongratulationOverlay } from "@/components/CongratulationOverlay";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { nameInText } from "@/utils/format";
import type { Quote } from "../../hooks";
import { messages } from "./messages";

interface FirstQuoteOverlayProps {
	quote: Quote;
	/** Tells the service that the overlay was shown. */
	onShown: () => void;
	onDiscover: () => void;
}

export function FirstQuoteOverlay({ quote, onShown, onDiscover }: FirstQuoteOverlayProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const amount = formatCurrency(quote.amounts?.total) ?? "";
	return (
		<CongratulationOverlay
			title={formatMessage(messages.firstQuoteCreatedOverlayTitle)}
			heading={formatMessage(messages.firstQuoteCreatedOverlayHeader, {
				name: nameInText(quote.client.name),
				amount,
			})}
			buttonLabel={formatMessage(messages.firstQuoteCreatedOverlayPrimaryActionButtonLabel)}
			onShown={onShown}
			onDiscover={onDiscover}
		/>
	);
}
