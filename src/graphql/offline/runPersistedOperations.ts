import type { ApolloClient, DocumentNode } from "@apollo/client";
import { parse } from "graphql";
import type { WriteContext } from "./operationContext";
import { isBeingSent } from "./persistenceLink";
import { reportReplay, updateCacheAfterReplay } from "./replayedResults";
import { storedWrites } from "./storedWrites";

/**
 * Sends all stored writes of the signed-in user. They enter the queue in order and at once, so that later writes come
 * after them. May be called at any time: writes that are being sent are skipped.
 */
export function runPersistedOperations(client: ApolloClient): void {
	const documents = new Map<string, DocumentNode>();
	for (const [key, write] of storedWrites((storedKey) => !isBeingSent(storedKey))) {
		if (write.refusal) continue;
		const { operation, context, headers, serializationKey, optimisticResponse } = write;
		const { query, variables } = operation;
		const mutation = documents.get(query) ?? parse(query);
		documents.set(query, mutation);
		const owner = { accountId: write.accountId, userId: write.userId };
		const writeContext: WriteContext = {
			...context,
			storedAs: key,
			headers,
			serializationKey,
			owner,
		};
		client
			.mutate({
				mutation,
				variables,
				context: writeContext,
				errorPolicy: "all",
				optimisticResponse,
				update: (cache, result) => updateCacheAfterReplay(cache, result, context),
			})
			.then(
				(result) => reportReplay(result, context),
				// Cancelled because the user signed out. The write stays on the phone for its owner.
				() => undefined,
			);
	}
}
