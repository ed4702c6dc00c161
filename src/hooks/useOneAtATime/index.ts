export { useOneAtATime } from "./useOneAtATime";
