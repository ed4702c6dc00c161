export { removalAlert } from "./removalAlert";
