export { RunningClock } from "./RunningClock";
export { useRunningSeconds } from "./useRunningSeconds";
export { useSecondsTick } from "./useSecondsTick";
