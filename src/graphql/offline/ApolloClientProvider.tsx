import {
	createContext,
	type PropsWithChildren,
	useContext,
	useLayoutEffect,
	useState,
} from "react";
import { SessionContext } from "@/providers/Session";
import { getRetryableClient } from "./getRetryableClient";
import type { RetryableApolloClient } from "./RetryableApolloClient";

export const ApolloClientContext = createContext<{ retryableClient?: RetryableApolloClient }>({});
ApolloClientContext.displayName = "ApolloClientContext";

/** Provides the client that stores its writes until they are sent. It sends those of the signed-in user. */
export function ApolloClientProvider({ children }: PropsWithChildren) {
	const [value] = useState(() => ({ retryableClient: getRetryableClient() }));
	const { session } = useContext(SessionContext);

	// biome-ignore lint/correctness/useExhaustiveDependencies: the client reads the stored session
	useLayoutEffect(() => {
		value.retryableClient.handleSignInChange();
	}, [value, session?.accountId, session?.userId]);

	return <ApolloClientContext value={value}>{children}</ApolloClientContext>;
}
