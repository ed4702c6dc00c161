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
	const skip = !useAuthorize().can("manageLocationTimers");
	const { data, loading } = useQuery(LOCATION_TIMER_SETTINGS_QUERY, { skip });
	const told = modeOf(data);
	useEffect(() => rememberLocationTimersMode(told), [told]);
	const mode = told ?? readLocationTimerSettingsFromStorage().mode;
	return mode ?? (loading ? undefined : LocationTimersMode.AUTOMATED);
}
