export { askAndRetry, askUntilAnswered } from "./askUntilAnswered";
export { createSecondTryLink } from "./createSecondTryLink";
export { isOutage } from "./isOutage";
export { recoveringQuery, rememberRetry, retryOf } from "./recoveringQuery";
export { useRecovery } from "./useRecovery";
export { useUntilAnswered } from "./useUntilAnswered";
