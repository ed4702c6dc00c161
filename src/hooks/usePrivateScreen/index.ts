export { usePrivateScreen } from "./usePrivateScreen";
