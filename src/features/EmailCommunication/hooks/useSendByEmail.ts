import {
	type ApolloClient,
	gql,
	type MutationUpdaterFunction,
	type OperationVariables,
} from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useRef } from "react";
import { EmailTypes, QuoteStatusTypeEnum } from "@/graphql/enums";
import { hasServiceResponded, MessageUnconfirmedError, submitMessage } from "@/graphql/submit";
import { useReceivedNavigationData } from "@/providers/NavigationData";
import { INTERACTED_WITH_DIALOG, recordEvent } from "@/utils/analytics";
import { encodedId } from "@/utils/encodedId";
import { serviceNow } from "@/utils/network";
import { searchForResult } from "@/utils/unconfirmedRequests";
import { QUOTE_STATE_QUERY, SEND_BY_EMAIL_MUTATION } from "./documents";
import type { SendByEmailMutation, SendByEmailMutationVariables } from "./documents.generated";
import type { SentQuoteStatusFragment } from "./useSendByEmail.generated";

// biome-ignore lint/suspicious/noExplicitAny: the previous screen writes it for its own record
type Update = MutationUpdaterFunction<any, OperationVariables, any>;

/** Replies go to the company if nobody is chosen. */
const COMPANY = encodedId("company");

/**
 * If the answer got lost, a quote's status shows whether it was sent: a draft then awaits the client's
 * response. Other messages leave no such trace.
 */
async function sendQuote(
	client: ApolloClient,
	id: string,
	send: () => Promise<SendByEmailMutation>,
): Promise<SendByEmailMutation> {
	const held = client.cache.readFragment<SentQuoteStatusFragment>({
		id: client.cache.identify({ __typename: "Quote", id }),
		fragment: gql`
			fragment SentQuoteStatus on Quote {
				quoteStatus
			}
		`,
	});
	const [sentAt, begun] = [Date.now(), +serviceNow() - 2000];
	try {
		return await send();
	} catch (error) {
		const isFirst = held?.quoteStatus === QuoteStatusTypeEnum.DRAFT;
		if (!isFirst || !(error instanceof MessageUnconfirmedError)) throw error;
		const trace = await searchForResult(
			{ sentAt, isAnswered: hasServiceResponded(error.cause) },
			async () => {
				const { data } = await client.query({
					query: QUOTE_STATE_QUERY,
					variables: { id },
					fetchPolicy: "network-only",
				});
				const { quoteStatus, transitionedAt } = data?.quote ?? {};
				const isSent = quoteStatus === QuoteStatusTypeEnum.AWAITING_RESPONSE;
				return isSent && +new Date(transitionedAt ?? 0) >= begun;
			},
		);
		// The message certainly wasn't sent, so the user can simply send it again.
		if (trace.type === "absent") throw error.cause;
		if (trace.type === "unclear") throw error;
		return { data: { message: null, userErrors: [] } };
	}
}

/** Sends an e-mail. Rejects as `submitMessage` does. */
export function useSendByEmail(defaultOwnerId: string | undefined) {
	const [send, { loading, client }] = useMutation(SEND_BY_EMAIL_MUTATION);
	const takeUpdate = useReceivedNavigationData<Update>("comms.send.update");
	// The update can be taken only once, so it is stored for further attempts.
	const update = useRef<{ run?: Update }>(undefined);

	const handleSubmit = ({ replyToId, ...variables }: SendByEmailMutationVariables) => {
		update.current ??= { run: takeUpdate() };
		if (replyToId)
			recordEvent({
				name: INTERACTED_WITH_DIALOG,
				customAttributes: {
					name: "Comms Compose",
					type: "Email",
					interaction: "Select reply-to",
					value: replyToId,
				},
				sendToAmplitude: true,
			});
		const isChanged = replyToId && replyToId !== defaultOwnerId;
		const replyTo = isChanged ? { replyToId: replyToId === COMPANY ? null : replyToId } : {};
		const submit = () =>
			submitMessage(() =>
				send({ variables: { ...variables, ...replyTo }, update: update.current?.run }),
			);
		return variables.type === EmailTypes.QUOTE_SENT
			? sendQuote(client, variables.attachmentId, submit)
			: submit();
	};
	return { handleSubmit, loading };
}
