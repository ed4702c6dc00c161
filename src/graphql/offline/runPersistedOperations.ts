import type { ApolloCache, ApolloClient, DocumentNode } from "@apollo/client";
import { parse } from "graphql";
import { rightNow } from "@/utils/network";
import { ranOnPast } from "../cache";
import { isTimer } from "./objectTypes";
import type { WriteContext } from "./operationContext";
import { isUnderWay } from "./persistenceLink";
import { reportAnswer, showAnswer } from "./replayedAnswers";
import { forgetWrite, sendAnew, storedWrites } from "./storedWrites";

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

/** From Friday's last clock-out to Monday's first look. */
const REST = 3 * 24 * 60 * 60_000;

/** The service has told of a day: a stop that found nothing goes out once more where something ran on past it. */
export function wakeStops(cache: ApolloCache): void {
	for (const [key, { refusal, context, operation }] of storedWrites()) {
		if (!refusal?.isRead || !isTimer(context)) continue;
		const { tempObjectCreatedAt: at, timezone } = context;
		if (+rightNow() - Date.parse(at) > REST) forgetWrite(key);
		else if (ranOnPast({ cache, timezone }, at, operation.variables.visitId as string | undefined))
			sendAnew(key);
	}
}
