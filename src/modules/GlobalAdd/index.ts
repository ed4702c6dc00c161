export { GlobalAdd } from "./GlobalAdd";
export { GlobalAddProvider } from "./GlobalAddProvider";
