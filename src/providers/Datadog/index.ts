export { buildConfiguration } from "./configuration";
export { DatadogProvider } from "./DatadogProvider";
export { startTrackingViews } from "./trackViews";
