import type { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { decodedId } from "@/utils/encodedId";
import { InvoiceActions } from "./InvoiceActions";
import { useDeleteInvoice } from "./useDeleteInvoice";
import { useInvoiceActionNavigation } from "./useInvoiceActionNavigation";
import { useInvoicePreviewQuery } from "./useInvoicePreviewQuery";

interface InvoiceActionsLoaderProps {
	invoiceId: string;
	invoiceStatusType: InvoiceStatusTypeEnum;
	invoiceClientId?: string;
	invoicePropertyIds?: string[];
	canCollectPayment: boolean;
	openPaymentOverlay: () => void;
}

/** Fetches ahead where the client sees the invoice, so that its review opens at once. */
export function InvoiceActionsLoader({
	invoiceId,
	invoiceStatusType,
	invoiceClientId,
	invoicePropertyIds,
	canCollectPayment,
	openPaymentOverlay,
}: InvoiceActionsLoaderProps) {
	const { data } = useInvoicePreviewQuery(decodedId(invoiceId));
	const navigateTo = useInvoiceActionNavigation({
		invoiceId,
		clientId: invoiceClientId,
		propertyIds: invoicePropertyIds,
		previewUrl: data?.invoice?.previewUrl,
		openPaymentOverlay,
	});
	const deleteInvoice = useDeleteInvoice(invoiceId, navigateTo.search);
	return (
		<InvoiceActions
			invoiceStatusType={invoiceStatusType}
			canCollectPayment={canCollectPayment}
			onDeleteInvoice={deleteInvoice}
			navigateTo={navigateTo}
		/>
	);
}
