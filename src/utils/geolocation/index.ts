export { GeolocationProvider } from "./GeolocationProvider";
export { withBackgroundTask } from "./withBackgroundTask";
