import { type ApolloClient, gql } from "@apollo/client";
import { mayHaveCreated, readChangedRecords } from "@/hooks/useSaveOnce";
import { toCents } from "@/utils/format";
import { sumAmounts } from "@/utils/workObjectAmounts";
import type {
	NewestSalesDocument,
	NewestSalesQuery,
	SellersDocument,
} from "./findUnconfirmedSale.generated";
import type { CreatedSale, SaleInput } from "./useCreateSaleInvoice";

const NEWEST_SALES_QUERY: NewestSalesDocument = gql`
	query NewestSales($cursor: String) {
		records: invoices(
			sort: { key: UPDATED_AT, direction: DESCENDING }
			first: 25
			after: $cursor
		) {
			nodes {
				id
				createdAt
				updatedAt
				client {
					id
					createdAt
					updatedAt
				}
				taxDetails {
					totalTaxRate {
						id
					}
				}
				amounts {
					subtotal
					total
					invoiceBalance
				}
				lineItems @whole {
					nodes {
						id
						name
					}
				}
			}
			pageInfo {
				hasNextPage
				endCursor
			}
		}
	}
`;

const SELLERS_QUERY: SellersDocument = gql`
	query Sellers {
		users(filter: { status: ACTIVATED }, first: 2) {
			nodes {
				id
			}
		}
	}
`;

type Sale = NewestSalesQuery["records"]["nodes"][number];

const joinSortedNames = (lineItems: readonly { name: string }[]) =>
	lineItems
		.map(({ name }) => name)
		.sort()
		.join("\n");

/** Whether the attempt may have created this record, and nobody has changed it since. */
const isNewAndUnchanged = (
	{ id, createdAt, updatedAt }: { id: string; createdAt: string; updatedAt: string },
	sentAt: Date,
) =>
	mayHaveCreated({ sentAt }, { id, createdAt }) &&
	// A change, e.g. by the office, would be too late for the attempt.
	mayHaveCreated({ sentAt }, { id, createdAt: updatedAt });

/** Whether the sale is unpaid, has all that was sent, and a client that was created with it. */
function isSaleOfAttempt(sale: Sale, { lineItems, tax }: SaleInput, sentAt: Date): boolean {
	const { client, amounts, taxDetails } = sale;
	const sentSubtotal = sumAmounts(lineItems.map(({ cost }) => cost));
	return (
		isNewAndUnchanged(sale, sentAt) &&
		isNewAndUnchanged(client, sentAt) &&
		toCents(amounts.subtotal) === toCents(sentSubtotal) &&
		amounts.invoiceBalance === amounts.total &&
		taxDetails?.totalTaxRate?.id === (tax?.taxRateId ?? undefined) &&
		joinSortedNames(sale.lineItems.nodes) === joinSortedNames(lineItems)
	);
}

/** Whether nobody else sells for this business, as far as the user may see that. */
async function fetchIsOnlySeller(client: ApolloClient): Promise<boolean> {
	const { data } = await client.query({
		query: SELLERS_QUERY,
		fetchPolicy: "no-cache",
		errorPolicy: "all",
	});
	return data?.users?.nodes.length === 1;
}

/** The user's answers whether a sale is their own, by invoice id: nobody is asked twice. */
const ownSaleConfirmations = new Map<string, Promise<boolean>>();

interface SaleAttempt {
	saleInput: SaleInput;
	sentAt: Date;
	/** Asks whether the user has made a sale with this total. */
	confirmOwnSale?: (total: number) => Promise<boolean>;
}

/**
 * Finds the sale that an attempt without a response has created. An invoice doesn't name its seller, so where several
 * people sell, `confirmOwnSale` asks the user. Without it, only sales that the user has already confirmed are found.
 */
export async function findUnconfirmedSale(
	client: ApolloClient,
	{ saleInput, sentAt, confirmOwnSale }: SaleAttempt,
): Promise<CreatedSale | undefined> {
	const newestSales = await readChangedRecords(
		client,
		{ query: NEWEST_SALES_QUERY, variables: {} },
		sentAt,
	);
	const matchingSales = newestSales.filter((sale) => isSaleOfAttempt(sale, saleInput, sentAt));
	if (matchingSales.length === 0) return undefined;
	const isOnlySeller = await fetchIsOnlySeller(client);
	for (const sale of matchingSales) {
		const createdSale = { clientId: sale.client.id, invoiceId: sale.id };
		if (isOnlySeller) return createdSale;
		if (confirmOwnSale && !ownSaleConfirmations.has(sale.id))
			ownSaleConfirmations.set(sale.id, confirmOwnSale(sale.amounts.total));
		const isOwnSale = await ownSaleConfirmations.get(sale.id);
		if (isOwnSale) return createdSale;
	}
	return undefined;
}
