export { useIsFirstResultPending } from "./useIsFirstResultPending";
