export { buildTimerWaypoints } from "./buildTimerWaypoints";
export {
	emailDeviceLogs,
	enableGeolocationLogging,
	logGeolocationError,
	logGeolocationInfo,
	logGeolocationVerbose,
} from "./log";
export {
	GEOLOCATION_CACHE_KEY,
	type LocationTimerSettings,
	readLocationTimerSettingsFromStorage,
	rememberLocationTimersMode,
	writeLocationTimerSettingsToStorage,
} from "./settings";
