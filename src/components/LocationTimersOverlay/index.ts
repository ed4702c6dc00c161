export { useLocationTimersOverlay } from "./useLocationTimersOverlay";
