import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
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

/** Deletes the invoice after a question, and closes its screen. */
export function useDeleteInvoice(
	invoiceId: string,
	onLeave: () => void,
	texts?: { title: string; description: string; deleted: string },
): () => void {
	const { formatMessage } = useIntl();
	const [deleteInvoice] = useMutation(INVOICE_DELETE, { variables: { invoiceId } });
	return useDeleteRecord({
		record: { __typename: "Invoice", id: invoiceId },
		send: () => deleteInvoice(),
		texts: texts ?? {
			title: formatMessage(messages.deleteConfirmationTitleLabel),
			description: formatMessage(messages.deleteConfirmationDescriptionLabel),
			deleted: formatMessage(messages.invoiceDeletedToastLabel),
		},
		onError: useLocalErrorUpdaterContext(),
		onLeave,
	});
}
