import type { ApolloClient } from "@apollo/client";
import { insistOnNewest, readLines, readToEnd } from "@/graphql/submit";
import { INVOICES_OF_CLIENT } from "./documents";
import type { InvoicesOfClientQuery } from "./documents.generated";

type Page = NonNullable<InvoicesOfClientQuery["client"]>["invoices"];
export type ClientInvoice = Page["nodes"][number];

/** All invoices of a client as the service has them now, each with all of its lines. */
export async function readInvoices(
	apollo: ApolloClient,
	clientId: string,
	canViewPricing: boolean,
): Promise<ClientInvoice[]> {
	const invoices = await readToEnd(async (cursor) => {
		const client = await insistOnNewest(async () => {
			const variables = { clientId, canViewPricing, cursor };
			const asked = { query: INVOICES_OF_CLIENT, variables, fetchPolicy: "no-cache" } as const;
			return (await apollo.query(asked)).data?.client;
		});
		return client.invoices;
	});
	return Promise.all(
		invoices.map(async (invoice) => {
			const nodes = await readLines(apollo, "invoice", invoice, canViewPricing);
			return { ...invoice, lineItems: { ...invoice.lineItems, nodes } };
		}),
	);
}
