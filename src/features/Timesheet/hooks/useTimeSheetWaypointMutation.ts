import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { TIME_SHEET_ENTRY_CREATE_WAYPOINT } from "@/graphql/documents";
import type { Coordinates } from "@/platform/location";
import { buildTimerWaypoints } from "@/utils/geolocation";

type Timers = Parameters<typeof buildTimerWaypoints>[0];

/** Records where somebody was when a clock began or ended. What fails is lost. */
export function useTimeSheetWaypointMutation() {
	const client = useApolloClient();
	const createWaypoints = useCallback(
		({ coords, fetchedAt, ...timers }: Timers & { coords: Coordinates; fetchedAt: Date }) => {
			const { latitude, longitude, accuracy } = coords;
			for (const { timerId, actionType } of buildTimerWaypoints(timers)) {
				client
					.mutate({
						mutation: TIME_SHEET_ENTRY_CREATE_WAYPOINT,
						variables: {
							timeSheetEntryId: timerId,
							input: {
								lat: String(latitude),
								lng: String(longitude),
								accuracy,
								actionType,
								fetchedAt: fetchedAt.toISOString(),
							},
						},
						fetchPolicy: "no-cache",
					})
					.catch(() => undefined);
			}
		},
		[client],
	);
	return { createWaypoints };
}
