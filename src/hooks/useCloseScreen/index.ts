export { useCloseScreen } from "./useCloseScreen";
