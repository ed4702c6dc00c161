import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { sendTimerWaypoints } from "@/graphql/submit";

/** Records the user's position when a timer started or stopped. Failures are ignored. */
export function useTimeSheetWaypointMutation() {
	const client = useApolloClient();
	const createWaypoints = useCallback(
		(waypoint: Parameters<typeof sendTimerWaypoints>[1]) =>
			void sendTimerWaypoints(client, waypoint),
		[client],
	);
	return { createWaypoints };
}
