export { useDoubleSubmitGuard } from "./useDoubleSubmitGuard";
