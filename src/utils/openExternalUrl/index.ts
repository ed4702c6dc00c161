export { openExternalUrl } from "./openExternalUrl";
