import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { sendTimerWaypoints } from "@/graphql/submit";

/** Records where somebody was when a clock began or ended. What fails is lost. */
export function useTimeSheetWaypointMutation() {
	const client = useApolloClient();
	const createWaypoints = useCallback(
		(waypoint: Parameters<typeof sendTimerWaypoints>[1]) =>
			void sendTimerWaypoints(client, waypoint),
		[client],
	);
	return { createWaypoints };
}
