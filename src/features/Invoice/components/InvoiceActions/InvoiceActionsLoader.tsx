import type { InvoiceStatusTypeEnum } from "@/graphql/enums";
import { decodedId } from "@/utils/encodedId";
import { InvoiceActions } from "./InvoiceActions";
import { useInvoiceActionNavigation } from "./useInvoiceActionNavigation";
import { useInvoiceDeleteMutation } from "./useInvoiceDeleteMutation";
import { useInvoicePreviewQuery } from "./useInvoicePreviewQuery";

interface InvoiceActionsLoaderProps {
	invoiceId: string;
	invoiceStatusType: InvoiceStatusTypeEnum;
	invoiceClientId?: string;
	invoicePropertyIds?: string[];
	canCollectPayment: boolean;
	openPaymentOverlay: () => void;
	isDeleted: boolean;
	/** Told before the invoice is deleted, and again when that failed. */
	setDeleted: (isDeleted: boolean) => void;
}

/** Fetches ahead where the client sees the invoice, so that its review opens at once. */
export function InvoiceActionsLoader({
	invoiceId,
	invoiceStatusType,
	invoiceClientId,
	invoicePropertyIds,
	canCollectPayment,
	openPaymentOverlay,
	isDeleted,
	setDeleted,
}: InvoiceActionsLoaderProps) {
	const { data } = useInvoicePreviewQuery(decodedId(invoiceId), isDeleted);
	const { handleDeleteInvoice } = useInvoiceDeleteMutation(invoiceId);
	const navigateTo = useInvoiceActionNavigation({
		invoiceId,
		clientId: invoiceClientId,
		propertyIds: invoicePropertyIds,
		previewUrl: data?.invoice?.previewUrl,
		openPaymentOverlay,
	});
	const deleteInvoice = async () => {
		setDeleted(true);
		try {
			await handleDeleteInvoice();
		} catch (error) {
			setDeleted(false);
			throw error;
		}
	};
	return (
		<InvoiceActions
			invoiceStatusType={invoiceStatusType}
			canCollectPayment={canCollectPayment}
			onDeleteInvoice={deleteInvoice}
			navigateTo={navigateTo}
		/>
	);
}
