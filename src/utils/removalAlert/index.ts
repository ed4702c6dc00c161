export { confirmSignatureRemoval, removalAlert } from "./removalAlert";
