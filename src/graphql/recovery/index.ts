export { ask, askUntilAnswered } from "./askUntilAnswered";
export { createSecondTryLink } from "./createSecondTryLink";
export { isOutage } from "./isOutage";
export { offerRetry, recoveringQuery, retryOf } from "./recoveringQuery";
export { useRecovery } from "./useRecovery";
export { useUntilAnswered } from "./useUntilAnswered";
