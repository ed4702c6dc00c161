import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { isTemporaryFailure, useRetryOnError } from "@/graphql/recovery";
import { hasServiceResponded, sendOnce } from "@/graphql/submit";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { NoResponseError } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { useClientViewPermissions } from "../../hooks";
import { CREATE_CONVERSATION_MUTATION, GET_CONVERSATION_ID_QUERY } from "./documents";

interface LookupResult {
	number?: string;
	conversationId?: string;
	error?: unknown;
}

async function findOrCreateConversation(
	apollo: ApolloClient,
	number: string,
): Promise<string | undefined> {
	const findConversationId = async () => {
		const { data } = await apollo.query({
			query: GET_CONVERSATION_ID_QUERY,
			variables: { externalPhoneNumber: number },
			fetchPolicy: "no-cache",
			context: { mayRetry: true },
		});
		return data?.conversations.edges[0]?.node.id;
	};
	const createConversation = async () => {
		const { data } = await apollo.mutate({
			mutation: CREATE_CONVERSATION_MUTATION,
			variables: { recipient: number },
			fetchPolicy: "no-cache",
		});
		return data?.smsConversationCreate?.conversation?.id;
	};
	const existingId = await findConversationId();
	return (
		existingId ??
		sendOnce(createConversation, findConversationId).catch((error) => {
			// Without an answer this counts as a network failure: the next lookup finds what was made.
			throw hasServiceResponded(error) ? error : new NoResponseError();
		})
	);
}

/** Finds the text conversation with a number, or creates one. Offline it waits, and keeps the last result. */
export function useLookupConversationId(number = "") {
	const apollo = useApolloClient();
	const { canReadTexts } = useClientViewPermissions();
	const isOnline = useIsDeviceOnline();
	const [lookupResult, setLookupResult] = useState<LookupResult>({});
	const [temporaryError, setTemporaryError] = useState<unknown>();
	const hasResult = lookupResult.number === number;
	const needsLookup = Boolean(number) && canReadTexts && !hasResult;

	const latestRef = useLatest({ number, lookup: lookupResult });
	const lookUpConversation = useCallback(async () => {
		try {
			const conversationId = await findOrCreateConversation(apollo, number);
			if (number !== latestRef.current.number) return;
			setTemporaryError(undefined);
			setLookupResult({ number, conversationId });
		} catch (error) {
			if (number !== latestRef.current.number) return;
			setTemporaryError(isTemporaryFailure(error) ? error : undefined);
			if (!isTemporaryFailure(error)) setLookupResult({ number, error });
			throw error;
		}
	}, [apollo, number]);
	useEffect(() => {
		// `look` has stored the failure.
		if (needsLookup && isOnline) lookUpConversation().catch(() => undefined);
	}, [lookUpConversation, needsLookup, isOnline]);
	useRetryOnError(needsLookup ? temporaryError : undefined, lookUpConversation);
	// After a refusal, the screen's next focus tries again.
	useFocusEffect(
		useCallback(() => void (latestRef.current.lookup.error && setLookupResult({})), []),
	);

	return {
		conversationId: hasResult ? lookupResult.conversationId : undefined,
		/** Also set while a failed lookup is retried. */
		loading: needsLookup,
		error: hasResult ? lookupResult.error : temporaryError,
	};
}
