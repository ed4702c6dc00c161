export { askUntilAnswered, type Place } from "./askUntilAnswered";
export { createSecondTryLink } from "./createSecondTryLink";
export { isOutage } from "./isOutage";
export { recoveringQuery, retryOf } from "./recoveringQuery";
export { useUntilAnswered } from "./useUntilAnswered";
