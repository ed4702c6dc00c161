export { useIsChecking, whileChecking } from "./checking";
export { findSent, GivenUp, retryRead, type Trace, waitUntilSettled } from "./findSent";
export { times, usualTimes } from "./times";
