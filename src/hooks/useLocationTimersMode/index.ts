export { LOCATION_TIMER_SETTINGS_QUERY, modeOf } from "./documents";
export { useLocationTimersMode } from "./useLocationTimersMode";
