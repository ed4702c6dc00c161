export { useIsChecking } from "./checking";
export { arrivalOf, findSent, GivenUp, hasNotLeft, insist, type Trace } from "./findSent";
export { times, usualTimes } from "./times";
