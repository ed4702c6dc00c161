import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { useDeleteRecord } from "@/hooks/useDeleteRecord";
import { messages } from "./messages";
import type {
	InvoiceDeleteMutation,
	InvoiceDeleteMutationVariables,
} from "./useDeleteInvoice.generated";

export const INVOICE_DELETE: TypedDocumentNode<
	InvoiceDeleteMutation,
	InvoiceDeleteMutationVariables
> = gql`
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

interface Texts {
	title: MessageDescriptor;
	description: MessageDescriptor;
	deleted: MessageDescriptor;
}

const usualTexts: Texts = {
	title: messages.deleteConfirmationTitleLabel,
	description: messages.deleteConfirmationDescriptionLabel,
	deleted: messages.invoiceDeletedToastLabel,
};

/** Asks, deletes the invoice and leaves its screen. */
export function useDeleteInvoice(
	invoiceId: string,
	onLeave: () => void,
	texts = usualTexts,
): () => void {
	const { formatMessage } = useIntl();
	const [deleteInvoice] = useMutation(INVOICE_DELETE, { variables: { invoiceId } });
	return useDeleteRecord({
		record: { __typename: "Invoice", id: invoiceId },
		send: () => deleteInvoice(),
		texts: {
			title: formatMessage(texts.title),
			description: formatMessage(texts.description),
			deleted: formatMessage(texts.deleted),
		},
		onError: useLocalErrorUpdaterContext(),
		onLeave,
	});
}
