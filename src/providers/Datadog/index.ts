export { DatadogProvider } from "./DatadogProvider";
