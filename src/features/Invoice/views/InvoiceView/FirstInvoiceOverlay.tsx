import { useIntl } from "react-intl";
import { CongratulationOverlay } from "@/components/CongratulationOverlay";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { nameInText } from "@/utils/format";
import type { Invoice } from "../../hooks";
import { messages } from "./messages";

interface FirstInvoiceOverlayProps {
	invoice: Invoice;
	/** Tells the service that the overlay was shown. */
	onShown: () => void;
	onDiscover: () => void;
}

export function FirstInvoiceOverlay({ invoice, onShown, onDiscover }: FirstInvoiceOverlayProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const amount = formatCurrency(invoice.amounts?.total) ?? "";
	return (
		<CongratulationOverlay
			title={formatMessage(messages.firstInvoiceCreatedOverlayTitle)}
			heading={formatMessage(messages.firstInvoiceCreatedOverlayHeader, {
				name: nameInText(invoice.client.name),
				amount,
			})}
			buttonLabel={formatMessage(messages.firstInvoiceCreatedOverlayPrimaryActionButtonLabel)}
			onShown={onShown}
			onDiscover={onDiscover}
		/>
	);
}
