export { useSharedText } from "./useSharedText";
