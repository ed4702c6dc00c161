export { useNewAccountViewPageTracking } from "./useNewAccountViewPageTracking";
