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
	/** Why the service has refused it. */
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
	if (existingId) return existingId;
	return sendOnce(createConversation, findConversationId).catch((error) => {
		// Without a response this counts as a network failure: the next lookup finds what was created.
		throw hasServiceResponded(error) ? error : new NoResponseError();
	});
}

/** Finds the text conversation with a number, or creates one. Offline it waits, and keeps the last result. */
export function useLookupConversationId(number = "") {
	const apollo = useApolloClient();
	const { canReadTexts } = useClientViewPermissions();
	const isOnline = useIsDeviceOnline();
	const [result, setResult] = useState<LookupResult>({});
	const [temporaryError, setTemporaryError] = useState<unknown>();
	const hasResult = result.number === number;
	const needsLookup = Boolean(number) && canReadTexts && !hasResult;

	const latestRef = useLatest({ number, result });
	const lookUpConversation = useCallback(async () => {
		const isCurrent = () => number === latestRef.current.number;
		try {
			const conversationId = await findOrCreateConversation(apollo, number);
			if (!isCurrent()) return;
			setTemporaryError(undefined);
			setResult({ number, conversationId });
		} catch (error) {
			if (!isCurrent()) return;
			if (isTemporaryFailure(error)) {
				setTemporaryError(error);
			} else {
				setTemporaryError(undefined);
				setResult({ number, error });
			}
			throw error;
		}
	}, [apollo, number]);
	useEffect(() => {
		// `lookUpConversation` has stored the failure.
		if (needsLookup && isOnline) lookUpConversation().catch(() => undefined);
	}, [lookUpConversation, needsLookup, isOnline]);
	useRetryOnError(needsLookup ? temporaryError : undefined, lookUpConversation);

	const retryAfterRefusal = useCallback(() => {
		if (latestRef.current.result.error) setResult({});
	}, []);
	useFocusEffect(retryAfterRefusal);

	return {
		conversationId: hasResult ? result.conversationId : undefined,
		/** Also set while a failed lookup is retried. */
		loading: needsLookup,
		error: hasResult ? result.error : temporaryError,
	};
}
