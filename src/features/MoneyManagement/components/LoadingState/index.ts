export { LoadingState } from "./LoadingState";
