export { RunningClock } from "./RunningClock";
export { useSecondsTick } from "./useSecondsTick";
