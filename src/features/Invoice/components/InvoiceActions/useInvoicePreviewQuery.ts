import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { encodedId } from "@/utils/encodedId";
import type { InvoicePreviewQueryDocument } from "./useInvoicePreviewQuery.generated";

export const INVOICE_PREVIEW_QUERY: InvoicePreviewQueryDocument = gql`
	query InvoicePreviewQuery($id: EncodedId!) {
		invoice(id: $id) {
			id
			previewUrl
		}
	}
`;

/** The URL of the invoice in the client portal. Also takes the plain id, which the review screen has. */
export function useInvoicePreviewQuery(id: number | string, skip = false) {
	const { data, loading, error, refetch } = useQuery(INVOICE_PREVIEW_QUERY, {
		variables: { id: encodedId(id) },
		skip,
	});
	return { data, loading, error, refetch };
}
