import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import {
	type Attempts,
	isSameText,
	type Saving,
	useSaveOnce,
	useTellOfChanges,
	useTellOfOther,
} from "@/hooks/useSaveOnce";
import { messages } from "./messages";
import type {
	CreatedInvoiceFragment,
	InvoiceCreateInput,
	InvoiceCreateMutation,
	InvoiceCreateMutationVariables,
	SavedInvoicesQuery,
	SavedInvoicesQueryVariables,
} from "./useInvoiceCreateMutation.generated";

/** What comes after a save: the invoice's screen, and what the client will see. */
const CreatedInvoice = gql`
	fragment CreatedInvoice on Invoice {
		id
		invoiceNumber
		allowReviewRequest
		contractDisclaimer
		previewUrl
		client {
			id
			name
		}
		properties {
			nodes {
				id
			}
		}
		amounts {
			subtotal
			total
		}
	}
`;

export const INVOICE_CREATE: TypedDocumentNode<
	InvoiceCreateMutation,
	InvoiceCreateMutationVariables
> = gql`
	mutation InvoiceCreate($input: InvoiceCreateInput!) {
		data: invoiceCreate(input: $input) {
			invoice {
				...CreatedInvoice
			}
			userErrors {
				message
				path
			}
		}
	}
	${CreatedInvoice}
`;

/** A client's newest invoices, with what tells one from another. */
const SAVED_INVOICES: TypedDocumentNode<SavedInvoicesQuery, SavedInvoicesQueryVariables> = gql`
	query SavedInvoices($clientId: EncodedId!) {
		client(id: $clientId) {
			id
			invoices(first: 25) {
				nodes {
					...CreatedInvoice
					subject
					createdAt
				}
			}
		}
	}
	${CreatedInvoice}
`;

interface NewInvoice {
	input: InvoiceCreateInput;
	/** What is known of the amounts before the service has worked them out. */
	subtotal?: number;
	total?: number;
}

/** The invoice that an attempt without an answer has made after all. */
async function findSaved(
	apollo: ApolloClient,
	{ input: { clientId, subject }, subtotal, total }: NewInvoice,
	since: Date,
): Promise<CreatedInvoiceFragment | undefined> {
	const { data } = await apollo.query({
		query: SAVED_INVOICES,
		variables: { clientId },
		fetchPolicy: "no-cache",
	});
	return data?.client?.invoices.nodes.find(
		(invoice) =>
			new Date(invoice.createdAt) >= since &&
			isSameText(invoice.subject, subject) &&
			invoice.amounts.subtotal === (subtotal ?? invoice.amounts.subtotal) &&
			invoice.amounts.total === (total ?? invoice.amounts.total),
	);
}

/** How an invoice is made, and found again when the answer got lost. */
export const invoiceSaving = (
	apollo: ApolloClient,
): Saving<NewInvoice, CreatedInvoiceFragment> => ({
	async save({ input }) {
		const { data } = await apolloFormSubmitPromise(() =>
			apollo.mutate({ mutation: INVOICE_CREATE, variables: { input } }),
		);
		if (!data?.invoice) throw new Error("The service made no invoice");
		return data.invoice;
	},
	findSaved: (invoice, since) => findSaved(apollo, invoice, since),
	isOther: (sent, invoice) => sent.input.clientId !== invoice.input.clientId,
});

/** Makes the invoice once, however often answers get lost; rejects as a form's save does. */
export function useInvoiceCreateMutation(attempts: Attempts) {
	const apollo = useApolloClient();
	const tellOfOther = useTellOfOther();
	const handleCreate = useSaveOnce<NewInvoice, CreatedInvoiceFragment>(
		{
			...invoiceSaving(apollo),
			saveChanges: useTellOfChanges(messages),
			onOtherFound: ({ client }) => tellOfOther(client.name),
		},
		attempts,
	);
	return { handleCreate };
}
