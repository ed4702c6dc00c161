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

interface Lookup {
	number?: string;
	conversationId?: string;
	error?: unknown;
}

async function lookUp(apollo: ApolloClient, number: string): Promise<string | undefined> {
	const find = async () => {
		const { data } = await apollo.query({
			query: GET_CONVERSATION_ID_QUERY,
			variables: { externalPhoneNumber: number },
			fetchPolicy: "no-cache",
			context: { mayRetry: true },
		});
		return data?.conversations.edges[0]?.node.id;
	};
	const make = async () => {
		const { data } = await apollo.mutate({
			mutation: CREATE_CONVERSATION_MUTATION,
			variables: { recipient: number },
			fetchPolicy: "no-cache",
		});
		return data?.smsConversationCreate?.conversation?.id;
	};
	const known = await find();
	return (
		known ??
		sendOnce(make, find).catch((error) => {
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
	const [lookup, setLookup] = useState<Lookup>({});
	const [outage, setOutage] = useState<unknown>();
	const isDone = lookup.number === number;
	const isWanted = Boolean(number) && canReadTexts && !isDone;

	const latest = useLatest({ number, lookup });
	const look = useCallback(async () => {
		try {
			const conversationId = await lookUp(apollo, number);
			if (number !== latest.current.number) return;
			setOutage(undefined);
			setLookup({ number, conversationId });
		} catch (error) {
			if (number !== latest.current.number) return;
			setOutage(isTemporaryFailure(error) ? error : undefined);
			if (!isTemporaryFailure(error)) setLookup({ number, error });
			throw error;
		}
	}, [apollo, number]);
	useEffect(() => {
		// `look` has stored the failure.
		if (isWanted && isOnline) look().catch(() => undefined);
	}, [look, isWanted, isOnline]);
	useRetryOnError(isWanted ? outage : undefined, look);
	// After a refusal, the screen's next focus tries again.
	useFocusEffect(useCallback(() => void (latest.current.lookup.error && setLookup({})), []));

	return {
		conversationId: isDone ? lookup.conversationId : undefined,
		/** Also set while a failed lookup is retried. */
		loading: isWanted,
		error: isDone ? lookup.error : outage,
	};
}
