export { useThrottledPress } from "./useThrottledPress";
