import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { PAYMENT_SETTINGS_QUERY } from "@/hooks/useBriskoPaymentsSettings";
import { useUserContext } from "@/providers/User";

/** Reads the settings from the network. All screens that show them are updated. */
export function useReadSettings() {
	const client = useApolloClient();
	const isAdmin = useUserContext().user.admin ?? false;
	return useCallback(async () => {
		const { data } = await client.query({
			query: PAYMENT_SETTINGS_QUERY,
			variables: { isAdmin },
			fetchPolicy: "network-only",
		});
		if (!data) throw new Error("The service doesn't say what holds now");
		return data;
	}, [client, isAdmin]);
}
