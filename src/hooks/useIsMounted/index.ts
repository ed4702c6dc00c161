export { useIsMounted } from "./useIsMounted";
