import { useMemo } from "react";
import {
	Analytics,
	DISABLED_GEOLOCATION_FEATURE,
	ENABLED_GEOLOCATION_FEATURE,
	recordEvent,
} from "@/utils/analytics";
import { writeLocationTimerSettingsToStorage } from "@/utils/geolocation";

/** Stores the choice, which the timers observe. */
export const useSetLocationTimerSwitch = (setLocationTimerValue: (isOn: boolean) => void) =>
	useMemo(
		() => ({
			turnLocationTimersOn() {
				writeLocationTimerSettingsToStorage("timerEnabled", true);
				recordEvent({ name: ENABLED_GEOLOCATION_FEATURE, sendToAmplitude: true });
				setLocationTimerValue(true);
			},
			turnLocationTimersOff() {
				writeLocationTimerSettingsToStorage("timerEnabled", false);
				recordEvent({ name: DISABLED_GEOLOCATION_FEATURE, sendToAmplitude: true });
				void Analytics.trackIntercomEvent(DISABLED_GEOLOCATION_FEATURE);
				setLocationTimerValue(false);
			},
		}),
		[setLocationTimerValue],
	);
