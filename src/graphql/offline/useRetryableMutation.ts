import type { DocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useContext } from "react";
import { ApolloClientContext } from "./ApolloClientProvider";

/**
 * `useMutation` for a write that must be sent even if the connection is lost. To survive a restart of the app too,
 * its `context` must contain an `OfflineContext` and a `serializationKey`. Its `update` may run several times, for
 * the optimistic response, after earlier results and for its own result. So it must only change the cache.
 */
export const useRetryableMutation = ((mutation: DocumentNode, options?: object) => {
	const { retryableClient } = useContext(ApolloClientContext);
	return useMutation(mutation, { ...options, client: retryableClient });
}) as typeof useMutation;
