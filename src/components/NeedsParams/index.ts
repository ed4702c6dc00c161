export { needsParams } from "./needsParams";
