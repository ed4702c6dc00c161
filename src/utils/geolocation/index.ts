export { buildTimerWaypoints } from "./buildTimerWaypoints";
export { GeolocationProvider } from "./GeolocationProvider";
export { withBackgroundTask } from "./withBackgroundTask";
