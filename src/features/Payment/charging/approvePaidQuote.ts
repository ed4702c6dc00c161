import type { ApolloClient } from "@apollo/client";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { hasTotalChanged } from "@/hooks/useQuoteTotalCheck";
import { APPROVE_PAID_QUOTE_MUTATION, PAID_QUOTE_QUERY } from "./documents";

/** Quotes with these statuses can't be approved again. */
const approvedStatuses: readonly string[] = [
	QuoteStatusTypeEnum.APPROVED,
	QuoteStatusTypeEnum.CONVERTED,
];

export const canBeApproved = (status: QuoteStatusTypeEnum | undefined): boolean =>
	status !== undefined && !approvedStatuses.includes(status);

/**
 * Approves a quote whose deposit was paid. By paying, the client agreed only to `agreedTotal`. If the total has
 * changed since, the quote stays unapproved and the new total is returned. Never rejects: the payment stands, and the
 * quote's screen still offers the approval.
 */
export async function approvePaidQuote(
	client: ApolloClient,
	quoteId: string,
	agreedTotal: number | undefined,
): Promise<number | undefined> {
	if (agreedTotal === undefined) return undefined;
	try {
		const variables = { quoteId };
		// May be retried, since approving twice does no harm.
		const context = { mayRetry: true };
		const { data } = await client.query({
			query: PAID_QUOTE_QUERY,
			variables,
			context,
			fetchPolicy: "no-cache",
		});
		const { quoteStatus, amounts } = data?.quote ?? {};
		if (!canBeApproved(quoteStatus)) return undefined;
		if (hasTotalChanged(agreedTotal, amounts?.total)) return amounts?.total;
		await client.mutate({ mutation: APPROVE_PAID_QUOTE_MUTATION, variables, context });
	} catch {
		// The quote's screen still offers the approval.
	}
	return undefined;
}
