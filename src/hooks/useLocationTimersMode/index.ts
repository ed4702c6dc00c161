export { LOCATION_TIMER_SETTINGS_QUERY } from "./documents";
export { useLocationTimersMode } from "./useLocationTimersMode";
