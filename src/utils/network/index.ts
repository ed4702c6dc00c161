export { isNetworkFailure } from "./isNetworkFailure";
