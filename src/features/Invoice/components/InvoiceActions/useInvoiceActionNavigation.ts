import {
	COLLECT_SIGNATURE_ROUTE,
	CollectSignatureObjects,
	INVOICE_REVIEW_ROUTE,
	INVOICE_VIEW_ROUTE,
	InvoiceViewTabScreenName,
	open,
	SEARCH_ROUTE,
	SEARCH_TAB_ROUTE,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { decodedId } from "@/utils/encodedId";
import { useInvoicePermissions } from "../../hooks";

const { InvoiceTab, NotesTab } = InvoiceViewTabScreenName;

export interface InvoiceActionNavigation {
	collectPayment: () => void;
	collectSignature: () => void;
	invoiceReview: () => void;
	/** Where one goes on after an invoice is gone. */
	search: () => void;
}

interface Options {
	invoiceId: string;
	clientId?: string;
	propertyIds?: string[];
	/** Where the invoice can be seen, once that is known. */
	previewUrl?: string | null;
	openPaymentOverlay: () => void;
	/** Tells of online payments, if the person has yet to hear of them. */
	remindOfPayments?: () => void;
}

export function useInvoiceActionNavigation({
	invoiceId,
	clientId,
	propertyIds,
	previewUrl,
	openPaymentOverlay,
	remindOfPayments,
}: Options): InvoiceActionNavigation {
	const { canViewNotes } = useInvoicePermissions();
	const canAccessFlattenedNav = useAccountContext().account.mobileFlattenedNavEnabled;
	return {
		collectPayment: openPaymentOverlay,
		collectSignature: () =>
			open(COLLECT_SIGNATURE_ROUTE, {
				objectId: invoiceId,
				signatureObject: CollectSignatureObjects.INVOICE,
				isRequired: false,
				// The signature ends up among the notes, which not everybody has.
				onSuccess: () =>
					open(INVOICE_VIEW_ROUTE, { invoiceId, screen: canViewNotes ? NotesTab : InvoiceTab }),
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
			if (canAccessFlattenedNav) return;
			open(SEARCH_TAB_ROUTE, { screen: SEARCH_ROUTE, params: {} });
		},
	};
}
