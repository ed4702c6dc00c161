import { type ApolloClient, gql } from "@apollo/client";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { hasServiceResponded, MessageUnconfirmedError } from "@/graphql/submit";
import { serviceNow } from "@/utils/network";
import { searchForResult } from "@/utils/unconfirmedRequests";
import { QUOTE_STATE_QUERY } from "./documents";
import type { SendByEmailMutation } from "./documents.generated";
import type { SentQuoteStatusFragment } from "./sendQuoteEmail.generated";

/** The phone knows the service's time only roughly. */
const SERVICE_TIME_TOLERANCE_MS = 2000;

function readQuoteStatus(client: ApolloClient, quoteId: string): string | undefined {
	const quote = client.cache.readFragment<SentQuoteStatusFragment>({
		id: client.cache.identify({ __typename: "Quote", id: quoteId }),
		fragment: gql`
			fragment SentQuoteStatus on Quote {
				quoteStatus
			}
		`,
	});
	return quote?.quoteStatus;
}

/** Whether the quote was sent after this time, by the service's clock, and awaits the client's response. */
async function wasSentSince(
	client: ApolloClient,
	quoteId: string,
	serviceTime: number,
): Promise<boolean> {
	const { data } = await client.query({
		query: QUOTE_STATE_QUERY,
		variables: { id: quoteId },
		fetchPolicy: "network-only",
	});
	const { quoteStatus, transitionedAt } = data?.quote ?? {};
	const isSent = quoteStatus === QuoteStatusTypeEnum.AWAITING_RESPONSE;
	return isSent && Number(new Date(transitionedAt ?? 0)) >= serviceTime;
}

/**
 * If the response got lost, a quote's status shows whether it was sent: a draft then awaits the client's
 * response. Other messages leave no such trace.
 */
export async function sendQuoteEmail(
	client: ApolloClient,
	quoteId: string,
	sendEmail: () => Promise<SendByEmailMutation>,
): Promise<SendByEmailMutation> {
	const wasDraft = readQuoteStatus(client, quoteId) === QuoteStatusTypeEnum.DRAFT;
	const sentAtPhoneTime = Date.now();
	const sentAtServiceTime = Number(serviceNow()) - SERVICE_TIME_TOLERANCE_MS;
	try {
		return await sendEmail();
	} catch (error) {
		if (!wasDraft || !(error instanceof MessageUnconfirmedError)) throw error;
		const searchOutcome = await searchForResult(
			{ sentAt: sentAtPhoneTime, isAnswered: hasServiceResponded(error.cause) },
			() => wasSentSince(client, quoteId, sentAtServiceTime),
		);
		// The message certainly wasn't sent, so the user can simply send it again.
		if (searchOutcome.type === "absent") throw error.cause;
		if (searchOutcome.type === "unclear") throw error;
		// The quote was sent: this is what a response without errors looks like.
		return { data: { message: null, userErrors: [] } };
	}
}
