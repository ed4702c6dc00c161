import { type ApolloClient, gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { attemptsOnPhone, isSame, useSaveOnce } from "@/hooks/useSaveOnce";
import { toCents } from "@/utils/format";
import { sumOf } from "@/utils/workObjectAmounts";
import { giveUpSale } from "../utils/giveUpSale";
import type {
	CreatePlaceholderClientInvoiceMutation,
	CreatePlaceholderClientInvoiceMutationVariables,
	NewestSalesQuery,
	NewestSalesQueryVariables,
} from "./useMakeInvoice.generated";

export const CREATE_PLACEHOLDER_CLIENT_INVOICE_MUTATION: TypedDocumentNode<
	CreatePlaceholderClientInvoiceMutation,
	CreatePlaceholderClientInvoiceMutationVariables
> = gql`
	mutation CreatePlaceholderClientInvoice($input: CreatePlaceholderClientInvoiceInput!) {
		data: createPlaceholderClientInvoice(input: $input) {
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

const NEWEST_SALES: TypedDocumentNode<NewestSalesQuery, NewestSalesQueryVariables> = gql`
	query NewestSales {
		invoices(sort: { key: UPDATED_AT, direction: DESCENDING }, first: 25) {
			nodes {
				id
				createdAt
				client {
					id
				}
				amounts {
					subtotal
					total
					invoiceBalance
				}
				lineItems {
					nodes {
						id
						name
					}
				}
			}
		}
	}
`;

type Input = CreatePlaceholderClientInvoiceMutationVariables["input"];
interface Made {
	clientId: string;
	invoiceId: string;
}

const namesOf = (lines: readonly { name: string }[]) =>
	lines
		.map(({ name }) => name)
		.sort()
		.join("\n");

/** The unpaid invoice that an attempt without an answer has made for just these services. */
async function findMade(client: ApolloClient, { lineItems }: Input, since: Date) {
	const { data } = await client.query({ query: NEWEST_SALES, fetchPolicy: "no-cache" });
	if (!data) throw new Error("No sales");
	const subtotal = toCents(sumOf(lineItems.map(({ cost }) => cost)));
	const made = data.invoices.nodes.find(
		({ createdAt, amounts, lineItems: lines }) =>
			new Date(createdAt) >= since &&
			toCents(amounts.subtotal) === subtotal &&
			amounts.invoiceBalance === amounts.total &&
			namesOf(lines.nodes) === namesOf(lineItems),
	);
	return made?.client && { clientId: made.client.id, invoiceId: made.id };
}

/**
 * A sale needs somebody who pays and a bill: the service makes both, at every call. Here it is made once,
 * however often answers get lost; rejects as a form's save does.
 */
export function useMakeInvoice() {
	const client = useApolloClient();
	return useSaveOnce<Input, Made>(
		{
			async save(input) {
				const { data } = await apolloFormSubmitPromise(() =>
					client.mutate({
						mutation: CREATE_PLACEHOLDER_CLIENT_INVOICE_MUTATION,
						variables: { input },
					}),
				);
				if (!data?.client || !data.invoice) throw new Error("The service has made no invoice");
				return { clientId: data.client.id, invoiceId: data.invoice.id };
			},
			findSaved: (input, since) => findMade(client, input, since),
			isOther: (sent, input) => !isSame(sent, input),
			onOtherFound: ({ invoiceId }) => void giveUpSale(client, invoiceId),
		},
		attemptsOnPhone("sale"),
	);
}
