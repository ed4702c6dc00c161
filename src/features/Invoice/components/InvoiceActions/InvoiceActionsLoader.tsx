import { usePaymentsReminder } from "@/features/Experiment";
import type { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { decodedId } from "@/utils/encodedId";
import { InvoiceActions } from "./InvoiceActions";
import { useDeleteInvoice } from "./useDeleteInvoice";
import { useInvoiceActionNavigation } from "./useInvoiceActionNavigation";
import { useInvoicePreviewQuery } from "./useInvoicePreviewQuery";

interface InvoiceActionsLoaderProps {
	invoiceId: string;
	invoiceCreatedAt: string;
	invoiceStatusType: InvoiceStatusTypeEnum;
	invoiceClientId?: string;
	invoicePropertyIds?: string[];
	canCollectPayment: boolean;
	/** What the client has paid so far. */
	paidAmount: number;
	openPaymentOverlay: () => void;
}

/** Preloads the URL of the client's view, so that the review opens at once. */
export function InvoiceActionsLoader({
	invoiceId,
	invoiceCreatedAt,
	invoiceStatusType,
	invoiceClientId,
	invoicePropertyIds,
	canCollectPayment,
	paidAmount,
	openPaymentOverlay,
}: InvoiceActionsLoaderProps) {
	const { data } = useInvoicePreviewQuery(decodedId(invoiceId));
	const { reminder, showReminderIfDue } = usePaymentsReminder(invoiceCreatedAt);
	const navigateTo = useInvoiceActionNavigation({
		invoiceId,
		clientId: invoiceClientId,
		propertyIds: invoicePropertyIds,
		previewUrl: data?.invoice?.previewUrl,
		openPaymentOverlay,
		remindOfPayments: showReminderIfDue,
	});
	const deleteInvoice = useDeleteInvoice(invoiceId, navigateTo.search, { paidAmount });
	return (
		<>
			<InvoiceActions
				invoiceStatusType={invoiceStatusType}
				canCollectPayment={canCollectPayment}
				onDeleteInvoice={deleteInvoice}
				navigateTo={navigateTo}
			/>
			{reminder}
		</>
	);
}
