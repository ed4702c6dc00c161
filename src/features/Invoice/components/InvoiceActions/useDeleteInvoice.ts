import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useDeleteRecord } from "@/hooks/useDeleteRecord";
import { messages } from "./messages";
import type { InvoiceDeleteDocument } from "./useDeleteInvoice.generated";

export const INVOICE_DELETE: InvoiceDeleteDocument = gql`
	mutation InvoiceDelete($invoiceId: EncodedId!) {
		data: invoiceDelete(invoiceId: $invoiceId) {
			deletedInvoice {
				__typename
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

/** Deletes the invoice after a question, which mentions what was `paid` on it, and closes its screen. */
export function useDeleteInvoice(
	invoiceId: string,
	onLeave: () => void,
	{
		paidAmount = 0,
		texts,
	}: { paidAmount?: number; texts?: { title: string; description: string; deleted: string } },
): () => void {
	const { formatMessage } = useIntl();
	const formatAmount = useCurrencyFormat();
	const description = formatMessage(messages.deleteConfirmationDescriptionLabel);
	const paymentNotice =
		paidAmount > 0
			? `. ${formatMessage(messages.paymentIsKept, { amount: formatAmount(paidAmount) })}`
			: "";
	const [deleteInvoice] = useMutation(INVOICE_DELETE, { variables: { invoiceId } });
	return useDeleteRecord({
		record: { __typename: "Invoice", id: invoiceId },
		send: () => deleteInvoice(),
		texts: texts ?? {
			title: formatMessage(messages.deleteConfirmationTitleLabel),
			description: description + paymentNotice,
			deleted: formatMessage(messages.invoiceDeletedToastLabel),
		},
		onError: useLocalErrorUpdaterContext(),
		onLeave,
	});
}
