export { useWhenInFront } from "./useWhenInFront";
