export { useIsChecking } from "./checking";
export { arrivalOf, findSent, GivenUp, insist, type Trace } from "./findSent";
export { times, usualTimes } from "./times";
