import type { ApolloClient } from "@apollo/client";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { isOtherTotal } from "@/hooks/useReadTotal";
import { APPROVE_PAID_QUOTE_MUTATION, PAID_QUOTE_QUERY } from "./documents";

/** Whoever has approved already can't do it once more. */
const approved: readonly string[] = [QuoteStatusTypeEnum.APPROVED, QuoteStatusTypeEnum.CONVERTED];

export const canBeApproved = (status: QuoteStatusTypeEnum | undefined): boolean =>
	status !== undefined && !approved.includes(status);

/**
 * Whoever pays a quote's deposit agrees to the total that he has read, and to no other one: this answers the new
 * total of a quote that was changed meanwhile, and stays open. Never rejects: the payment stands, and the quote's
 * screen still offers to approve it.
 */
export async function approveWhatIsPaid(
	client: ApolloClient,
	quoteId: string,
	read: number | undefined,
): Promise<number | undefined> {
	if (read === undefined) return undefined;
	try {
		const variables = { quoteId };
		// Nobody presses again for what a payment brings with it, and approved twice is the same.
		const context = { asksOnce: false };
		const query = PAID_QUOTE_QUERY;
		const { data } = await client.query({ query, variables, context, fetchPolicy: "no-cache" });
		const { quoteStatus, amounts } = data?.quote ?? {};
		if (!canBeApproved(quoteStatus)) return undefined;
		if (isOtherTotal(read, amounts?.total)) return amounts?.total;
		await client.mutate({ mutation: APPROVE_PAID_QUOTE_MUTATION, variables, context });
	} catch {
		// See above.
	}
	return undefined;
}
