import { useApolloClient } from "@apollo/client/react";
import { TIMESHEET_ENTRIES_QUERY } from "@/graphql/documents";
import { useAccountContext } from "@/providers/Account";
import { getDayKey } from "@/utils/format";

export interface EntryOnDay {
	id: string;
	/** Determines the day on which the entry is looked up. */
	startAt: string;
}

/**
 * Fetches an entry from the service. The result has no `entry` if that was deleted or moved to another day, and is
 * undefined without a response.
 */
export function useFetchTimeSheetEntry() {
	const client = useApolloClient();
	const timezone = useAccountContext().account.timezone.name;
	return async ({ id, startAt }: EntryOnDay) => {
		const { data } = await client.query({
			query: TIMESHEET_ENTRIES_QUERY,
			variables: {
				activeOnDate: getDayKey(timezone, startAt),
				currentUserOnly: true,
				canViewJobs: false,
			},
			fetchPolicy: "no-cache",
		});
		if (!data) return undefined;
		return { entry: data.timeSheetEntries.nodes.find((entry) => entry.id === id) };
	};
}
