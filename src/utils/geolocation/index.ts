export { buildTimerWaypoints } from "./buildTimerWaypoints";
export { GeolocationProvider } from "./GeolocationProvider";
export {
	readLocationTimerSettingsFromStorage,
	writeLocationTimerSettingsToStorage,
} from "./settings";
export { withBackgroundTask } from "./withBackgroundTask";
