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
import { usePrefetchToday } from "./usePrefetchToday";

const useScheduleUsers = makeScheduleStoreSelector(
	({ selectedAssignedUsers }) => selectedAssignedUsers,
);

/** Delays the prefetch, so that it doesn't slow down a user who is browsing through the days. In milliseconds. */
const DEBOUNCE_MS = 1000;

/** In larger teams, only the user's own details are prefetched, since all would be too many to store. */
const LARGE_TEAM_SIZE = 15;

function useDebounced<Value>(value: Value): Value {
	const [debouncedValue, setDebouncedValue] = useState(value);
	useEffect(() => {
		const timer = setTimeout(() => setDebouncedValue(value), DEBOUNCE_MS);
		return () => clearTimeout(timer);
	}, [value]);
	return debouncedValue;
}

/** Prefetches the details of the selected day's work. They stay cached for offline use. */
export function useSchedulePrefetch() {
	useInitializeScheduleStore();
	const authenticatedUserId = useEncodedUserId() ?? "";
	const { can } = useAuthorize();
	const [selectedDate] = useSelectedDate();
	const debouncedDate = useDebounced(selectedDate);
	const { startAt, endAt } = useScheduleTimeRange(debouncedDate);
	const [users] = useScheduleUsers();
	const debouncedUsers = useDebounced(users);
	const userIds = debouncedUsers.map(({ id }) => id);
	const isLargeTeam = userIds.length > LARGE_TEAM_SIZE;
	const visitPermissions = useVisitQueryPermissions();
	const variables = {
		startAt: startAt.toISOString(),
		endAt: endAt.toISOString(),
		assignedTo: isLargeTeam ? [authenticatedUserId] : userIds,
		authenticatedUserId,
		...visitPermissions,
		canViewQuotes: can("viewQuotes"),
		canViewRequests: can("viewRequests"),
		canViewRequestNotes: can("viewRequestNotes"),
		includeLatestTimeSheetEntry: can("viewTimer"),
	};
	const areUsersUnknown = userIds.some((id) => !id);
	const { loading, error, refetch } = useQuery(SCHEDULE_PREFETCH_QUERY, {
		fetchPolicy: "cache-first",
		notifyOnNetworkStatusChange: false,
		skip: areUsersUnknown,
		variables,
	});
	usePrefetchToday({
		selectedDayVariables: variables,
		scheduleUserIds: userIds,
		areUsersUnknown,
		isLargeTeam,
	});
	return { loading, error, refetch };
}

/** Everything that is prefetched while a user is signed in. */
export function useDataPrefetch() {
	const { refetch } = useSchedulePrefetch();
	return {
		dataPrefetch: () => {
			refetch().catch(() => undefined);
		},
	};
}

export function DataPrefetch() {
	useDataPrefetch();
	return null;
}
