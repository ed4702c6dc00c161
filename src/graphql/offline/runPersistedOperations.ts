import type { ApolloClient, DocumentNode } from "@apollo/client";
import { parse } from "graphql";
import { rightNow } from "@/utils/network";
import type { Hours } from "./objectTypes";
import type { WriteContext } from "./operationContext";
import { isUnderWay } from "./persistenceLink";
import { reportAnswer, showAnswer } from "./replayedAnswers";
import { type StoredWrite, storedWrites } from "./storedWrites";
import { daysBetween } from "./timerLookUp";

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

/** More has changed in these days than the last step tells. */
function askForHours(client: ApolloClient, hours: Hours): void {
	for (const question of daysBetween(hours, hours.tempObjectCreatedAt, rightNow().toISOString()))
		client.query({ ...question, fetchPolicy: "network-only" }).catch(() => undefined);
}

function send(
	client: ApolloClient,
	mutation: DocumentNode,
	storedAs: string,
	{
		operation,
		context,
		headers,
		serializationKey,
		optimisticResponse,
		accountId,
		userId,
	}: StoredWrite,
): void {
	const operationContext: WriteContext = {
		...context,
		storedAs,
		headers,
		serializationKey,
		owner: { accountId, userId },
	};
	client
		.mutate({
			mutation,
			variables: operation.variables,
			context: operationContext,
			errorPolicy: "all",
			optimisticResponse,
			update: (cache, answer) => showAnswer(cache, answer, context),
		})
		.then(
			(answer) => {
				reportAnswer(answer, context);
				if (context.objectType === "AddHours") askForHours(client, context);
			},
			// It ended with the sign-in, and waits on the phone for its owner.
			() => undefined,
		);
}
