export { askUntilAnswered, type Place } from "./askUntilAnswered";
export { createSecondTryLink } from "./createSecondTryLink";
export { isOutage } from "./isOutage";
export { offerRetry, recoveringQuery, retryOf } from "./recoveringQuery";
export { useUntilAnswered } from "./useUntilAnswered";
