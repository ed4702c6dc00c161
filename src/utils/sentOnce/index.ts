export { useIsChecking } from "./checking";
export { arrivalOf, findSent, insist, type Trace } from "./findSent";
export { times, usualTimes } from "./times";
