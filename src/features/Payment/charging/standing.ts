import type { ApolloClient } from "@apollo/client";
import { fetchNewest } from "@/graphql/submit";
import { findMade } from "@/modules/MadeFrom";
import type { RuleName } from "@/providers/Authorization";
import { NOT_THERE } from "@/tessaline";
import { PayableWorkObjectTypes } from "../utils";
import { INVOICE_PAYMENTS_QUERY, QUOTE_PAYMENTS_QUERY } from "./documents";
import type { Charge, PaymentFound, Standing } from "./types";

type WorkObject = Pick<Charge, "workObjectType" | "workObjectId">;
interface Page {
	due: number | null | undefined;
	isFinanced?: boolean;
	records:
		| {
				nodes: readonly PaymentFound[];
				pageInfo: { hasNextPage: boolean; endCursor: string | null };
		  }
		| null
		| undefined;
}

/**
 * Asks the service, past everything that the phone holds, what is due and which payments there are. Before a
 * deposit is charged it also looks, as far as the person's rights go, for an invoice that asks for the same work.
 */
export const lookAt = (
	client: ApolloClient,
	workObject: WorkObject,
	forSearch: boolean,
	can?: (right: RuleName) => boolean,
): Promise<Standing> =>
	Promise.all([
		readPages(client, workObject, forSearch),
		can && !forSearch ? findBill(client, workObject, can) : undefined,
	])
		.then(([standing, billed]) => ({ ...standing, billed }))
		.catch((error) => {
			if (error.networkErrors !== NOT_THERE) throw error;
			// Nothing is left to find, or to pay.
			return { due: 0, payments: [], isGone: true };
		});

async function findBill(
	client: ApolloClient,
	{ workObjectType, workObjectId: quoteId }: WorkObject,
	can: (right: RuleName) => boolean,
) {
	if (workObjectType !== PayableWorkObjectTypes.QUOTE) return undefined;
	return (await findMade(client, can, { quoteId, wanted: "invoice" })).anyBill;
}

async function readPages(
	client: ApolloClient,
	{ workObjectType, workObjectId }: WorkObject,
	forSearch: boolean,
): Promise<Standing> {
	const payments: PaymentFound[] = [];
	let after: string | null = null;
	do {
		const variables: Variables = { id: workObjectId, after, isSearching: forSearch };
		const { due, records, isFinanced }: Page =
			workObjectType === PayableWorkObjectTypes.INVOICE
				? await pageOfInvoice(client, variables)
				: await pageOfQuote(client, variables);
		// Whoever may not see it can't know whether it was paid.
		if (due == null || !records) throw new Error("The service doesn't say what is due");
		payments.push(...records.nodes);
		if (!records.pageInfo.hasNextPage) return { due, payments, isFinanced };
		after = records.pageInfo.endCursor;
	} while (after);
	throw new Error("The service's list of payments has no end");
}

type Variables = { id: string; after: string | null; isSearching: boolean };
const fetchPolicy = "no-cache";

async function pageOfInvoice(client: ApolloClient, variables: Variables): Promise<Page> {
	const { amounts, paymentRecords, consumerFinancing } = await fetchNewest(async () => {
		const { data } = await client.query({ query: INVOICE_PAYMENTS_QUERY, variables, fetchPolicy });
		return data?.invoice;
	});
	return {
		due: amounts?.invoiceBalance,
		records: paymentRecords,
		isFinanced: consumerFinancing?.isFinanced,
	};
}

async function pageOfQuote(client: ApolloClient, variables: Variables): Promise<Page> {
	const { amounts, depositRecords } = await fetchNewest(async () => {
		const { data } = await client.query({ query: QUOTE_PAYMENTS_QUERY, variables, fetchPolicy });
		return data?.quote;
	});
	return { due: amounts?.outstandingDepositAmount, records: depositRecords };
}
