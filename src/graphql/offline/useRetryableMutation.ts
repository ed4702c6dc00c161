import type { DocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useContext } from "react";
import { ApolloClientContext } from "./ApolloClientProvider";

/** `useMutation` for a write that must survive a lost connection and a closed app. */
export const useRetryableMutation = ((mutation: DocumentNode, options?: object) => {
	const { retryableClient } = useContext(ApolloClientContext);
	return useMutation(mutation, { ...options, client: retryableClient });
}) as typeof useMutation;
