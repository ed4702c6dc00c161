import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { encodedId } from "@/utils/encodedId";
import type {
	InvoicePreviewQueryQuery,
	InvoicePreviewQueryQueryVariables,
} from "./useInvoicePreviewQuery.generated";

export const INVOICE_PREVIEW_QUERY: TypedDocumentNode<
	InvoicePreviewQueryQuery,
	InvoicePreviewQueryQueryVariables
> = gql`
	query InvoicePreviewQuery($id: EncodedId!) {
		invoice(id: $id) {
			id
			previewUrl
		}
	}
`;

/** Where the client portal shows the invoice. Takes the plain id, as the review screen has it. */
export function useInvoicePreviewQuery(id: number | string, skip = false) {
	const { data, loading, error, refetch } = useQuery(INVOICE_PREVIEW_QUERY, {
		variables: { id: encodedId(id) },
		skip,
	});
	return { data, loading, error, refetch };
}
