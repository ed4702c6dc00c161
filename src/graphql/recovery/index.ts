export { createSecondAttemptLink } from "./createSecondAttemptLink";
export { isTemporaryFailure } from "./isTemporaryFailure";
export { queryWithRetry, retryQuery } from "./retryQuery";
export { useRetriedQuery } from "./useRetriedQuery";
export { useRetryOnError } from "./useRetryOnError";
export { registerRetry, retryFunctionFor, withAutomaticRetry } from "./withAutomaticRetry";
