export { createDayLink, dayQuestions } from "./dayQuestions";
export { useIsDayHeld } from "./useIsDayHeld";
