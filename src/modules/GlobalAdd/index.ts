export { GlobalAddProvider } from "./GlobalAddProvider";
