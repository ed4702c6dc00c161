export { showWhatWasSent } from "./sentFrom";
export { submitMessage } from "./submitMessage";
export { useMessageErrors } from "./useMessageErrors";
