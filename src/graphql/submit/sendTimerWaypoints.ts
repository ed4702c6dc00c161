import type { ApolloClient } from "@apollo/client";
import type { Coordinates } from "@/platform/location";
import { buildTimerWaypoints } from "@/utils/geolocation";
import { TIME_SHEET_ENTRY_CREATE_WAYPOINT } from "../documents/timeSheets";

type Timers = Parameters<typeof buildTimerWaypoints>[0];

/** Records the user's position when a timer started or stopped. Failures are ignored. */
export const sendTimerWaypoints = (
	client: ApolloClient,
	{ coords, fetchedAt, ...timers }: Timers & { coords: Coordinates; fetchedAt: Date },
) =>
	Promise.allSettled(
		buildTimerWaypoints(timers).map(({ timerId, actionType }) =>
			client.mutate({
				mutation: TIME_SHEET_ENTRY_CREATE_WAYPOINT,
				variables: {
					timeSheetEntryId: timerId,
					input: {
						lat: String(coords.latitude),
						lng: String(coords.longitude),
						accuracy: coords.accuracy ?? 0,
						actionType,
						fetchedAt: fetchedAt.toISOString(),
					},
				},
				fetchPolicy: "no-cache",
			}),
		),
	);
