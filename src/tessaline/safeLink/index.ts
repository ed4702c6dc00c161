export { safeLink } from "./safeLink";
