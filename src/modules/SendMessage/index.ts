export { messages as sendMessageMessages } from "./messages";
export { showWhatWasSent } from "./sentFrom";
export { useMessageErrors } from "./useMessageErrors";
