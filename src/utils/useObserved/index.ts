export { useObserved } from "./useObserved";
