import type { ApolloClient } from "@apollo/client";
import { insistOnNewest } from "@/graphql/submit";
import { INVOICES_OF_CLIENT } from "./documents";
import type { InvoicesOfClientQuery } from "./documents.generated";

export type ClientInvoice = NonNullable<
	InvoicesOfClientQuery["client"]
>["invoices"]["nodes"][number];

/** All invoices of a client as the service has them now. */
export async function readInvoices(
	apollo: ApolloClient,
	clientId: string,
	canViewPricing: boolean,
): Promise<ClientInvoice[]> {
	const variables = { clientId, canViewPricing };
	const client = await insistOnNewest(async () => {
		const query = INVOICES_OF_CLIENT;
		return (await apollo.query({ query, variables, fetchPolicy: "no-cache" })).data?.client;
	});
	return client.invoices.nodes;
}
