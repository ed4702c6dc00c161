import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { LocationTimersMode } from "@/graphql/enums";
import { useAuthorize } from "@/providers/Authorization";
import {
	readLocationTimerSettingsFromStorage,
	rememberLocationTimersMode,
} from "@/utils/geolocation";
import { LOCATION_TIMER_SETTINGS_QUERY, modeOf } from "./documents";

/** Whether the account's timers start automatically or only remind the user; undefined until it is known. */
export function useLocationTimersMode(): LocationTimersMode | undefined {
	const { can } = useAuthorize();
	const { data, loading } = useQuery(LOCATION_TIMER_SETTINGS_QUERY, {
		skip: !can("manageLocationTimers"),
	});
	const fetchedMode = modeOf(data);
	useEffect(() => rememberLocationTimersMode(fetchedMode), [fetchedMode]);
	const mode = fetchedMode ?? readLocationTimerSettingsFromStorage().mode;
	if (mode) return mode;
	return loading ? undefined : LocationTimersMode.AUTOMATED;
}
