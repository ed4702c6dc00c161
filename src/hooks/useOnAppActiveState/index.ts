export { useOnAppActiveState } from "./useOnAppActiveState";
