export { easedRanges } from "./easedRanges";
