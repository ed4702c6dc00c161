export { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
export { submitMessage, UnansweredMessage } from "./submitMessage";
