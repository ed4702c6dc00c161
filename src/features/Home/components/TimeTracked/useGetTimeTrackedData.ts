import { useQuery } from "@apollo/client/react";
import { WEEKLY_TIME_TRACKED_QUERY } from "@/graphql/documents";

/** The signed-in user's time entries between two instants. */
export function useGetTimeTrackedData({ after, before }: { after: string; before: string }) {
	const { data, error, loading, refetch } = useQuery(WEEKLY_TIME_TRACKED_QUERY, {
		variables: { startAt: after, endAt: before, currentUserOnly: true },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	return { data: data?.timeSheetEntries.nodes, error, loading, refetch };
}
