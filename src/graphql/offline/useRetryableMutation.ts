import type { DocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useContext } from "react";
import { ApolloClientContext } from "./ApolloClientProvider";

/**
 * `useMutation` for a write that must survive a lost connection. To survive a closed app too, it says in
 * its `context` what it is: an `OfflineContext` and the `serializationKey` of its line. Its `update` runs
 * for the phone's guess, again after earlier answers, and for its own: it only changes the cache.
 */
export const useRetryableMutation = ((mutation: DocumentNode, options?: object) => {
	const { retryableClient } = useContext(ApolloClientContext);
	return useMutation(mutation, { ...options, client: retryableClient });
}) as typeof useMutation;
