import type { ApolloClient } from "@apollo/client";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { insistOnNewest } from "@/graphql/submit";
import type { RuleName } from "@/providers/Authorization";
import { haveSameLines } from "@/utils/sameLines";
import { MADE_FROM_QUOTE, MADE_FROM_REQUEST } from "./documents";

/** What work is taken from. */
export interface Source {
	quoteId?: string;
	requestId?: string;
}

interface Wanted extends Source {
	/** Of a request, only that counts: a job follows upon its quote. */
	wanted: Made["type"];
}

/** What was made from it. */
export interface Made {
	type: "job" | "invoice" | "quote";
	id: string;
	number: number | string;
}

interface Found {
	/** The jobs first. */
	made: Made[];
	/**
	 * Of a quote that isn't converted, an invoice that bills all of it, and no instalment: one of its jobs', or
	 * its own from right before it was approved.
	 */
	billed?: Made;
	isConverted: boolean;
	/** Of a quote, when it entered its status. */
	transitionedAt?: string | null;
}

/** In milliseconds: an invoice that was made so long before its quote entered its status bills other work. */
const SAME_MOMENT = 60_000;

const asInvoice = ({ id, invoiceNumber }: { id: string; invoiceNumber: string }): Made => ({
	type: "invoice",
	id,
	number: invoiceNumber,
});
const asJob = ({ id, jobNumber }: { id: string; jobNumber: number }): Made => ({
	type: "job",
	id,
	number: jobNumber,
});
const asQuote = ({ id, quoteNumber }: { id: string; quoteNumber: string }): Made => ({
	type: "quote",
	id,
	number: quoteNumber,
});

type Lines = { nodes: Parameters<typeof haveSameLines>[0] };

/** No invoice names its quote: it is one of the client's without a job, made since then with the quote's lines. */
export const invoicesOfQuote = <
	Invoice extends { createdAt: string; jobs: { nodes: readonly unknown[] }; lineItems: Lines },
>(
	invoices: readonly Invoice[],
	quote: { lineItems: Lines },
	since: Date,
): Invoice[] =>
	invoices.filter(
		({ createdAt, jobs, lineItems }) =>
			new Date(createdAt) >= since &&
			!jobs.nodes.length &&
			haveSameLines(lineItems.nodes, quote.lineItems.nodes),
	);

/**
 * Asks the service what has been made of a quote or a request by now. The invoices are those `since` then, or
 * since the quote was converted.
 */
export async function findMade(
	apollo: ApolloClient,
	can: (right: RuleName) => boolean,
	{ quoteId, requestId, wanted }: Wanted,
	since?: Date,
): Promise<Found> {
	const fetchPolicy = "no-cache";
	const canViewJobs = can("viewJobs");
	if (!quoteId) {
		if (!requestId) return { made: [], isConverted: false };
		const variables = {
			requestId,
			canViewJobs: canViewJobs && wanted === "job",
			canViewQuotes: can("viewQuotes") && wanted === "quote",
		};
		const { jobs, quotes } = await insistOnNewest(async () => {
			const { data } = await apollo.query({ query: MADE_FROM_REQUEST, variables, fetchPolicy });
			return data?.request;
		});
		const made = [...(jobs?.nodes.map(asJob) ?? []), ...(quotes?.nodes.map(asQuote) ?? [])];
		return { made, isConverted: false };
	}
	const variables = {
		quoteId,
		canViewJobs,
		canViewPricing: can("viewPricing"),
		canViewInvoices: can("viewInvoices"),
	};
	const quote = await insistOnNewest(async () => {
		const { data } = await apollo.query({ query: MADE_FROM_QUOTE, variables, fetchPolicy });
		return data?.quote;
	});
	const { jobs, lineItems, client, quoteStatus, transitionedAt } = quote;
	const earliest = since ?? (transitionedAt && new Date(+new Date(transitionedAt) - SAME_MOMENT));
	const invoices = earliest ? invoicesOfQuote(client.invoices?.nodes ?? [], quote, earliest) : [];
	const billedByJob = jobs?.nodes
		.flatMap((job) => job.invoices?.nodes ?? [])
		.find(
			(invoice) =>
				!invoice.scheduledInvoice &&
				lineItems.nodes.every(({ name }) =>
					invoice.lineItems.nodes.some((line) => line.name === name),
				),
		);
	// An approval that comes late takes a quote back that was billed meanwhile.
	const billedBefore = invoices.find(
		({ createdAt }) => transitionedAt && new Date(createdAt) < new Date(transitionedAt),
	);
	const billed = billedByJob ?? billedBefore;
	return {
		made: [...(jobs?.nodes.map(asJob) ?? []), ...invoices.map(asInvoice)],
		billed: billed && asInvoice(billed),
		isConverted: quoteStatus === QuoteStatusTypeEnum.CONVERTED,
		transitionedAt,
	};
}
