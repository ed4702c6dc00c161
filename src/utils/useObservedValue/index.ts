export { useObservedValue } from "./useObservedValue";
