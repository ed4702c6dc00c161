import { useQuery } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useVisitQueryPermissions } from "@/hooks/useVisitQueryPermissions";
import { useAuthorize } from "@/providers/Authorization";
import {
	makeScheduleStoreSelector,
	useInitializeScheduleStore,
	useSelectedDate,
} from "@/providers/ScheduleStore";
import { useEncodedUserId } from "@/providers/User";
import { SCHEDULE_PREFETCH_QUERY } from "./schedulePrefetchQuery";
import { useDayAtHand } from "./useDayAtHand";

const useMembers = makeScheduleStoreSelector(({ selectedAssignedUsers }) => selectedAssignedUsers);

/** Whoever leafs through the days is not kept waiting by details of those he passes. */
const REST = 1000;

/** Details of a larger team's day are more than the phone keeps, and nobody opens them all: only one's own are fetched. */
const MANY = 15;

function useSettled<Value>(value: Value): Value {
	const [settled, setSettled] = useState(value);
	useEffect(() => {
		const timer = setTimeout(() => setSettled(value), REST);
		return () => clearTimeout(timer);
	}, [value]);
	return settled;
}

/** Fetches the details of the selected day's work. The phone keeps them for places without a network. */
export function useSchedulePrefetch() {
	useInitializeScheduleStore();
	const authenticatedUserId = useEncodedUserId() ?? "";
	const { can } = useAuthorize();
	const [selectedDate] = useSelectedDate();
	const { startAt, endAt } = useScheduleTimeRange(useSettled(selectedDate));
	const [members] = useMembers();
	const chosen = useSettled(members).map(({ id }) => id);
	const variables = {
		startAt: startAt.toISOString(),
		endAt: endAt.toISOString(),
		assignedTo: chosen.length > MANY ? [authenticatedUserId] : chosen,
		authenticatedUserId,
		...useVisitQueryPermissions(),
		canViewQuotes: can("viewQuotes"),
		canViewRequests: can("viewRequests"),
		canViewRequestNotes: can("viewRequestNotes"),
		includeLatestTimeSheetEntry: can("viewTimer"),
	};
	const skip = chosen.some((id) => !id);
	const { loading, error, refetch } = useQuery(SCHEDULE_PREFETCH_QUERY, {
		fetchPolicy: "cache-first",
		notifyOnNetworkStatusChange: false,
		skip,
		variables,
	});
	useDayAtHand(variables, chosen, skip);
	return { loading, error, refetch };
}

/** Everything that is fetched ahead for as long as somebody is signed in. */
export function useDataPrefetch() {
	const prefetches = [useSchedulePrefetch()];
	return {
		dataPrefetch: () => {
			for (const { refetch } of prefetches) refetch().catch(() => undefined);
		},
	};
}

export function DataPrefetch() {
	useDataPrefetch();
	return null;
}
