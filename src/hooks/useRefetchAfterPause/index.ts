export { useRefetchAfterPause } from "./useRefetchAfterPause";
