import { useQuery } from "@apollo/client/react";
import { ACCOUNT_ARRIVAL_WINDOW_SETTINGS } from "@/graphql/documents/newWork";
import type { AccountArrivalWindowSettingsQuery } from "@/graphql/documents/newWork.generated";
import { useAuthorize } from "@/providers/Authorization";

export type ArrivalWindowSettings = NonNullable<
	AccountArrivalWindowSettingsQuery["account"]["arrivalWindowSettings"]
>;

export function useAccountArrivalWindowSettings() {
	const { can } = useAuthorize();
	const { data, error, loading, refetch } = useQuery(ACCOUNT_ARRIVAL_WINDOW_SETTINGS, {
		fetchPolicy: "cache-and-network",
	});
	return {
		data,
		arrivalWindowSettings: data?.account.arrivalWindowSettings ?? undefined,
		arrivalWindowsEnabled: can("viewArrivalWindows"),
		error,
		/** There is no data to show yet. */
		loading: loading && !data,
		refetch,
	};
}
