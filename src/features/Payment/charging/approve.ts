import type { ApolloClient } from "@apollo/client";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { PayableWorkObjectTypes } from "../utils";
import { APPROVE_PAID_QUOTE_MUTATION, PAID_QUOTE_QUERY } from "./documents";
import type { Charge } from "./types";

/** Whoever has approved already can't do it once more. */
const approved: readonly string[] = [QuoteStatusTypeEnum.APPROVED, QuoteStatusTypeEnum.CONVERTED];

export const canBeApproved = (status: QuoteStatusTypeEnum | undefined): boolean =>
	status !== undefined && !approved.includes(status);

/**
 * Whoever pays a quote's deposit agrees to the quote. Never rejects: the payment stands, and the quote's
 * screen still offers to approve it.
 */
export async function approveWhatIsPaid(
	client: ApolloClient,
	{ workObjectType, workObjectId: quoteId }: Pick<Charge, "workObjectType" | "workObjectId">,
): Promise<void> {
	if (workObjectType !== PayableWorkObjectTypes.QUOTE) return;
	try {
		const variables = { quoteId };
		const query = PAID_QUOTE_QUERY;
		const { data } = await client.query({ query, variables, fetchPolicy: "no-cache" });
		if (canBeApproved(data?.quote?.quoteStatus))
			await client.mutate({ mutation: APPROVE_PAID_QUOTE_MUTATION, variables });
	} catch {
		// See above.
	}
}
