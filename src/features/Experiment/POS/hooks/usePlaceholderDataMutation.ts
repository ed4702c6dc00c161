import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import type {
	CreatePlaceholderClientInvoiceMutation,
	CreatePlaceholderClientInvoiceMutationVariables,
} from "./usePlaceholderDataMutation.generated";

export const CREATE_PLACEHOLDER_CLIENT_INVOICE_MUTATION: TypedDocumentNode<
	CreatePlaceholderClientInvoiceMutation,
	CreatePlaceholderClientInvoiceMutationVariables
> = gql`
	mutation CreatePlaceholderClientInvoice($input: CreatePlaceholderClientInvoiceInput!) {
		createPlaceholderClientInvoice(input: $input) {
			client {
				id
			}
			invoice {
				id
			}
			userErrors {
				message
				path
			}
		}
	}
`;

type Input = CreatePlaceholderClientInvoiceMutationVariables["input"];

/** A sale needs somebody who pays and a bill: the service makes both, at every call. */
export function usePlaceholderDataMutation() {
	const [send, { loading, error }] = useMutation(CREATE_PLACEHOLDER_CLIENT_INVOICE_MUTATION);
	const createPlaceholderData = useCallback(
		(input: Input) => send({ variables: { input } }),
		[send],
	);
	return { createPlaceholderData, loading, error };
}
