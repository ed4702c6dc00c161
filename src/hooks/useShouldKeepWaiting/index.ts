export { useShouldKeepWaiting } from "./useShouldKeepWaiting";
