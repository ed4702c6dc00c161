import type { ApolloClient } from "@apollo/client";
import { SINGLE_CONVERSATION_QUERY } from "../documents/chat";

/** Whether the service has the text among the newest messages of its conversation. */
export async function hasTextArrived(
	apollo: ApolloClient,
	conversationId: string,
	clientGeneratedId: string,
): Promise<boolean> {
	const { data } = await apollo.query({
		query: SINGLE_CONVERSATION_QUERY,
		variables: { id: conversationId },
		fetchPolicy: "no-cache",
	});
	const edges = data?.conversation?.messages.edges ?? [];
	return edges.some(({ node }) => node.clientGeneratedId === clientGeneratedId);
}
