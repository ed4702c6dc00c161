import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { SCHEDULED_ITEMS_QUERY } from "@/graphql/documents";
import type {
	ScheduledItemsQuery,
	ScheduledItemsQueryVariables,
} from "@/graphql/documents/schedule.generated";
import { useAuthorize } from "@/providers/Authorization";
import type { ScheduleMember } from "@/providers/ScheduleStore";
import { useEncodedUserId } from "@/providers/User";

type Options = useQuery.Options<ScheduledItemsQuery, ScheduledItemsQueryVariables> & {
	variables: ScheduledItemsQueryVariables;
};

/** The cached items at once, then the service's; any option can be overridden. */
export const useScheduledItemsQuery = (options: Options) =>
	useQuery(SCHEDULED_ITEMS_QUERY, {
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		...options,
	});

/** The variables for a time range. The same range gives equal variables, so that its cached result is found. */
export function useScheduledItemsVariables(members: readonly ScheduleMember[]) {
	const { can } = useAuthorize();
	const authenticatedUserId = useEncodedUserId() ?? "";
	const canViewJobs = can("viewJobs");
	const canViewRequests = can("viewRequests");
	return useMemo(
		() =>
			({ startAt, endAt }: { startAt: Date; endAt: Date }): ScheduledItemsQueryVariables => ({
				startAt: startAt.toISOString(),
				endAt: endAt.toISOString(),
				assignedTo: members.map(({ id }) => id),
				authenticatedUserId,
				canViewJobs,
				canViewRequests,
				includeLatestTimeSheetEntry: true,
			}),
		[members, authenticatedUserId, canViewJobs, canViewRequests],
	);
}
