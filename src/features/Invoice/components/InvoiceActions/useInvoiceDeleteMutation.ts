import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import type {
	InvoiceDeleteMutation,
	InvoiceDeleteMutationVariables,
} from "./useInvoiceDeleteMutation.generated";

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

/** Fails unless the service says that the invoice is gone; only then does the phone forget it. */
export function useInvoiceDeleteMutation(invoiceId: string) {
	const [deleteInvoice, { error }] = useMutation(INVOICE_DELETE, { variables: { invoiceId } });

	const handleDeleteInvoice = async () => {
		const { data } = await deleteInvoice({
			update: (cache, { data }) => {
				const { deletedInvoice, userErrors } = data?.data ?? {};
				if (!deletedInvoice || userErrors?.length) return;
				cache.evict({ id: cache.identify(deletedInvoice) });
				cache.gc();
			},
		});
		const { deletedInvoice, userErrors = [] } = data?.data ?? {};
		if (userErrors.length || !deletedInvoice) throw new Error(userErrors[0]?.message);
	};
	return { handleDeleteInvoice, error };
}
