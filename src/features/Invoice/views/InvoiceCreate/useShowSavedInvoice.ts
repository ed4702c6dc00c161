import { StackActions, useNavigation } from "@react-navigation/native";
import {
	INVOICE_CREATE_ROUTE,
	INVOICE_REVIEW_ROUTE,
	INVOICE_STACK_ROUTE,
	INVOICE_VIEW_ROUTE,
	navigateOnCurrentTab,
	open,
	type ParamsOf,
} from "@/navigation/routes";
import { decodedId } from "@/utils/encodedId";
import { idsOf } from "@/utils/mergeListChanges";
import type { CreatedInvoiceFragment } from "./invoiceSaving.generated";

function openReview({ id, client, properties, previewUrl }: CreatedInvoiceFragment): void {
	const propertyIds = idsOf(properties.nodes);
	open(INVOICE_REVIEW_ROUTE, {
		id: decodedId(id),
		clientId: decodedId(client.id),
		propertyIds: propertyIds.length ? propertyIds : undefined,
		preloadedPreviewUrl: previewUrl ?? undefined,
	});
}

/** Shows an invoice that this form has saved and, if the user wants to send it, the preview above it. */
export function useShowSavedInvoice() {
	const navigation = useNavigation();

	function openInvoiceView(params: ParamsOf<"InvoiceView">): void {
		const previousRoute = navigation.getState()?.routes.at(-2);
		if (previousRoute?.name !== INVOICE_CREATE_ROUTE) {
			navigateOnCurrentTab({ name: INVOICE_VIEW_ROUTE, params });
			return;
		}
		// Another new invoice stays open below that of a job.
		const stackParams = { screen: INVOICE_VIEW_ROUTE, params };
		navigation.dispatch(StackActions.replace(INVOICE_STACK_ROUTE, stackParams));
	}

	return (invoice: CreatedInvoiceFragment, { isSending }: { isSending: boolean }): void => {
		openInvoiceView({ invoiceId: invoice.id, shouldDisplaySaveOverlay: !isSending });
		if (isSending) openReview(invoice);
	};
}
