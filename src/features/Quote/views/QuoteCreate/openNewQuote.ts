import {
	navigateOnCurrentTab,
	open,
	QUOTE_REVIEW_ROUTE,
	QUOTE_VIEW_ROUTE,
} from "@/navigation/routes";
import {
	Analytics,
	INTERACTED_WITH_QUOTE_CREATE,
	INTERCOM_MOBILE_QUOTE_CREATED,
	QUOTE_CREATED,
	recordEvent,
} from "@/utils/analytics";
import { decodedId } from "@/utils/encodedId";
import type { CreatedQuoteFragment } from "./useQuoteCreate.generated";

export function trackNewQuote(quoteId: string, unsavedQuoteId: string | undefined): void {
	recordEvent({ name: QUOTE_CREATED, sendToAmplitude: true });
	void Analytics.trackIntercomEvent(INTERCOM_MOBILE_QUOTE_CREATED, { source: "mobile" });
	recordEvent({
		name: INTERACTED_WITH_QUOTE_CREATE,
		customAttributes: {
			action: "created_quote",
			unsaved_quote_id: unsavedQuoteId,
			quote_id: decodedId(quoteId),
		},
		sendToAmplitude: true,
	});
}

interface NewQuoteOptions {
	/** Whether the user has pressed the button that also sends the quote. */
	isSending: boolean;
	/** Whether the quote is a sample, whose client is the user. */
	isSample: boolean;
}

/** Opens a quote that was just saved and, if the user wants to send it, the preview above it. */
export function openNewQuote(
	{ id: quoteId, client, property, previewUrl }: CreatedQuoteFragment,
	{ isSending, isSample }: NewQuoteOptions,
): void {
	navigateOnCurrentTab({
		name: QUOTE_VIEW_ROUTE,
		params: {
			quoteId,
			// After a sample, the user sees the next step. The congratulation is shown after the first real quote.
			shouldDisplaySaveOverlay: !isSending && !isSample,
			showSampleResendOverlay: !isSending && isSample,
		},
	});
	if (!isSending) return;
	open(QUOTE_REVIEW_ROUTE, {
		quoteId,
		clientId: client.id,
		propertyId: property?.id,
		previewUrl,
	});
}
