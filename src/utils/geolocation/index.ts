export { buildTimerWaypoints, type TimerWaypoint } from "./buildTimerWaypoints";
export { GeolocationProvider } from "./GeolocationProvider";
export { withBackgroundTask } from "./withBackgroundTask";
