export { messages as sendMessageMessages } from "./messages";
export { showWhatWasSent } from "./sentFrom";
export { submitMessage, UnansweredMessage } from "./submitMessage";
export { useMessageErrors } from "./useMessageErrors";
