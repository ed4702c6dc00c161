export { DatadogProvider } from "./DatadogProvider";
export { startTrackingViews } from "./trackViews";
