import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { isNetworkFailure } from "@/utils/network";
import { useClientViewPermissions } from "../../hooks";
import { CREATE_CONVERSATION_MUTATION, GET_CONVERSATION_ID_QUERY } from "./documents";

interface Lookup {
	number?: string;
	conversationId?: string;
	error?: unknown;
}

/** Before another attempt, where a request got lost though the phone is online. */
const PAUSE = 3000;

async function lookUp(apollo: ApolloClient, number: string): Promise<string | undefined> {
	const found = await apollo.query({
		query: GET_CONVERSATION_ID_QUERY,
		variables: { externalPhoneNumber: number },
		fetchPolicy: "no-cache",
	});
	const id = found.data?.conversations.edges[0]?.node.id;
	if (id) return id;
	const made = await apollo.mutate({
		mutation: CREATE_CONVERSATION_MUTATION,
		variables: { recipient: number },
		fetchPolicy: "no-cache",
	});
	return made.data?.smsConversationCreate?.conversation?.id;
}

/**
 * The text conversation with a number, made where there is none: once for each showing of the screen.
 * Without a network it waits, and keeps what it knows.
 */
export function useLookupConversationId(number = "") {
	const apollo = useApolloClient();
	const { canReadTexts } = useClientViewPermissions();
	const isOnline = useIsDeviceOnline();
	const [lookup, setLookup] = useState<Lookup>({});
	/** Counts the returns to the screen after a lookup that came to nothing. */
	const [attempt, setAttempt] = useState(0);
	const hasFailed = useRef(false);
	const isDone = lookup.number === number;
	const isWanted = Boolean(number) && canReadTexts && !isDone;

	useFocusEffect(
		useCallback(() => {
			if (!hasFailed.current) return;
			setLookup({});
			setAttempt((count) => count + 1);
		}, []),
	);

	// biome-ignore lint/correctness/useExhaustiveDependencies: each attempt looks again
	useEffect(() => {
		if (!isWanted || !isOnline) return;
		hasFailed.current = false;
		let isCurrent = true;
		let next: ReturnType<typeof setTimeout> | undefined;
		const end = (result: Lookup) => isCurrent && setLookup({ number, ...result });
		lookUp(apollo, number).then(
			(conversationId) => end({ conversationId }),
			// The phone is about to notice that it is offline, and tries again once it isn't.
			(error) => {
				hasFailed.current = true;
				if (!isNetworkFailure(error)) end({ error });
				else if (isCurrent) next = setTimeout(() => setAttempt((count) => count + 1), PAUSE);
			},
		);
		return () => {
			isCurrent = false;
			clearTimeout(next);
		};
	}, [apollo, number, isWanted, isOnline, attempt]);

	return {
		conversationId: isDone ? lookup.conversationId : undefined,
		loading: isWanted,
		error: isDone ? lookup.error : undefined,
	};
}
