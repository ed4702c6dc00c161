import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { LocationTimersMode } from "@/graphql/enums";
import { useAuthorize } from "@/providers/Authorization";
import {
	readLocationTimerSettingsFromStorage,
	rememberLocationTimersMode,
} from "@/utils/geolocation";
import { LOCATION_TIMER_SETTINGS_QUERY } from "./documents";

/** Whether the account's timers start by themselves or only remind; nothing until somebody knows. */
export function useLocationTimersMode(): LocationTimersMode | undefined {
	const skip = !useAuthorize().can("manageLocationTimers");
	const { data, loading } = useQuery(LOCATION_TIMER_SETTINGS_QUERY, { skip });
	const told = data?.account.locationTimersSettings?.mode;
	useEffect(() => rememberLocationTimersMode(told), [told]);
	const mode = told ?? readLocationTimerSettingsFromStorage().mode;
	return mode ?? (loading ? undefined : LocationTimersMode.AUTOMATED);
}
