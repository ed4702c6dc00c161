import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { PAYMENT_SETTINGS_QUERY } from "@/hooks/useBriskoPaymentsSettings";
import { useUserContext } from "@/providers/User";

/** Asks the service itself what holds now. All who show the settings get it too. */
export function useReadSettings() {
	const client = useApolloClient();
	const isAdmin = useUserContext().user.admin ?? false;
	return useCallback(async () => {
		const { data } = await client.query({
			query: PAYMENT_SETTINGS_QUERY,
			variables: { isAdmin },
			fetchPolicy: "network-only",
			// An answer to an earlier question may be older than the change.
			context: { queryDeduplication: false },
		});
		if (!data) throw new Error("The service doesn't say what holds now");
		return data;
	}, [client, isAdmin]);
}
