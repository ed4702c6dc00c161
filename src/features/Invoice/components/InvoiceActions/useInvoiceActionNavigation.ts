import {
	COLLECT_SIGNATURE_ROUTE,
	CollectSignatureObjects,
	INVOICE_REVIEW_ROUTE,
	navigateBack,
	open,
	SEARCH_ROUTE,
	SEARCH_TAB_ROUTE,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { decodedId } from "@/utils/encodedId";

export interface InvoiceActionNavigation {
	collectPayment: () => void;
	collectSignature: () => void;
	invoiceReview: () => void;
	/** Opens the search, e.g. after the invoice was deleted. */
	search: () => void;
}

interface InvoiceActionOptions {
	invoiceId: string;
	clientId?: string;
	propertyIds?: string[];
	/** The URL of the client's view, once it is loaded. */
	previewUrl?: string | null;
	openPaymentOverlay: () => void;
	/** Tells the user about online payments, unless that was done before. */
	remindOfPayments?: () => void;
}

export function useInvoiceActionNavigation({
	invoiceId,
	clientId,
	propertyIds,
	previewUrl,
	openPaymentOverlay,
	remindOfPayments,
}: InvoiceActionOptions): InvoiceActionNavigation {
	const { account } = useAccountContext();
	return {
		collectPayment: openPaymentOverlay,
		collectSignature: () =>
			open(COLLECT_SIGNATURE_ROUTE, {
				objectId: invoiceId,
				signatureObject: CollectSignatureObjects.INVOICE,
				isRequired: false,
				// The client, who still holds the phone, must not read the notes.
				onSuccess: navigateBack,
			}),
		invoiceReview: () => {
			if (!clientId) return;
			open(INVOICE_REVIEW_ROUTE, {
				id: decodedId(invoiceId),
				clientId: decodedId(clientId),
				propertyIds,
				preloadedPreviewUrl: previewUrl ?? undefined,
			});
			remindOfPayments?.();
		},
		search: () => {
			// The flattened tabs have no tab for the search.
			if (account.mobileFlattenedNavEnabled) return;
			open(SEARCH_TAB_ROUTE, { screen: SEARCH_ROUTE, params: {} });
		},
	};
}
