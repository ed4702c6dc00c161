import type { ApolloClient, DocumentNode } from "@apollo/client";
import { parse } from "graphql";
import type { WriteContext } from "./operationContext";
import { isUnderWay } from "./persistenceLink";
import { reportAnswer, showAnswer } from "./replayedAnswers";
import { type StoredWrite, storedWrites } from "./storedWrites";

/**
 * Hands over what the signed-in person's phone still keeps, all at once and in order, so that whatever he
 * taps next comes after it. It may run at any time: what is under way already is left alone.
 */
export function runPersistedOperations(client: ApolloClient): void {
	const documents = new Map<string, DocumentNode>();
	for (const [key, write] of storedWrites((stored) => !isUnderWay(stored))) {
		if (write.refusal) continue;
		const { query } = write.operation;
		const document = documents.get(query) ?? parse(query);
		documents.set(query, document);
		send(client, document, key, write);
	}
}

function send(
	client: ApolloClient,
	mutation: DocumentNode,
	storedAs: string,
	write: StoredWrite,
): void {
	const { operation, context, headers, serializationKey, optimisticResponse } = write;
	const owner = { accountId: write.accountId, userId: write.userId };
	const way: WriteContext = { ...context, storedAs, headers, serializationKey, owner };
	client
		.mutate({
			mutation,
			variables: operation.variables,
			context: way,
			errorPolicy: "all",
			optimisticResponse,
			update: (cache, answer) => showAnswer(cache, answer, context),
		})
		.then(
			(answer) => reportAnswer(answer, context),
			// It ended with the sign-in, and waits on the phone for its owner.
			() => undefined,
		);
}
