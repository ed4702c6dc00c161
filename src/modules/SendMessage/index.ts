export { showWhatWasSent } from "./sentFrom";
export { useMessageErrors } from "./useMessageErrors";
