import type { ApolloClient, DocumentNode } from "@apollo/client";
import { parse } from "graphql";
import type { WriteContext } from "./operationContext";
import { isUnderWay } from "./persistenceLink";
import { reportAnswer, showAnswer } from "./replayedAnswers";
import { storedWrites } from "./storedWrites";

/**
 * Hands over what the signed-in person's phone still keeps, all at once and in order, so that whatever he
 * taps next comes after it. It may run at any time: what is under way already is left alone.
 */
export function runPersistedOperations(client: ApolloClient): void {
	const documents = new Map<string, DocumentNode>();
	for (const [key, write] of storedWrites((stored) => !isUnderWay(stored))) {
		if (write.refusal) continue;
		const { operation, context, headers, serializationKey, optimisticResponse } = write;
		const { query, variables } = operation;
		const mutation = documents.get(query) ?? parse(query);
		documents.set(query, mutation);
		const owner = { accountId: write.accountId, userId: write.userId };
		const way: WriteContext = { ...context, storedAs: key, headers, serializationKey, owner };
		client
			.mutate({
				mutation,
				variables,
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
}
