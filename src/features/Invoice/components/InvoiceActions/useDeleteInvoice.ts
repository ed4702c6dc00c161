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

interface DeleteInvoiceOptions {
	paidAmount?: number;
	/** Replace the usual texts of the question and the toast. */
	texts?: { title: string; description: string; deleted: string };
}

/** Deletes the invoice after a question, which mentions what was paid on it, and closes its screen. */
export function useDeleteInvoice(
	invoiceId: string,
	onLeave: () => void,
	{ paidAmount = 0, texts }: DeleteInvoiceOptions,
): () => void {
	const { formatMessage } = useIntl();
	const formatAmount = useCurrencyFormat();
	const setScreenError = useLocalErrorUpdaterContext();
	let description = formatMessage(messages.deleteConfirmationDescriptionLabel);
	if (paidAmount > 0) {
		const amount = formatAmount(paidAmount);
		description += `. ${formatMessage(messages.paymentIsKept, { amount })}`;
	}
	const [deleteInvoice] = useMutation(INVOICE_DELETE, { variables: { invoiceId } });
	return useDeleteRecord({
		record: { __typename: "Invoice", id: invoiceId },
		send: () => deleteInvoice(),
		texts: texts ?? {
			title: formatMessage(messages.deleteConfirmationTitleLabel),
			description,
			deleted: formatMessage(messages.invoiceDeletedToastLabel),
		},
		onError: setScreenError,
		onLeave,
	});
}
