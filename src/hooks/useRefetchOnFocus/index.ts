export { useRefetchOnFocus } from "./useRefetchOnFocus";
