import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { ActionStatus } from "@/components/ActionStatus";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { ContentOverlay, type ContentOverlayHandle } from "@/tessaline";
import type { Quote } from "../../hooks";
import { messages } from "./messages";

interface FirstQuoteOverlayProps {
	quote: Quote;
	/** Tells the service that it has been seen. */
	onShown: () => void;
}

/** Congratulates on the first quote of a business. */
export function FirstQuoteOverlay({ quote, onShown }: FirstQuoteOverlayProps) {
	const { formatMessage } = useIntl();
	const overlay = useRef<ContentOverlayHandle>(null);
	const total = quote.amounts?.total;
	const amount = useCurrencyFormat()(total) ?? "";
	useEffect(() => overlay.current?.open(), []);
	return (
		<ContentOverlay
			ref={overlay}
			title={formatMessage(messages.firstQuoteCreatedOverlayTitle)}
			showDismiss
			adjustToContentHeight
			isDraggable={false}
			modalBackgroundColor="surface"
			onOpen={onShown}
		>
			<ActionStatus
				status="success"
				heading={formatMessage(messages.firstQuoteCreatedOverlayHeader, {
					name: quote.client.name,
					amount,
				})}
				primaryActionButtonLabel={formatMessage(
					messages.firstQuoteCreatedOverlayPrimaryActionButtonLabel,
				)}
				onPressPrimaryAction={() => overlay.current?.close()}
			/>
		</ContentOverlay>
	);
}
