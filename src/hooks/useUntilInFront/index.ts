export { useUntilInFront } from "./useUntilInFront";
