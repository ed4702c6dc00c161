export { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
export { fetchNewest } from "./fetchNewest";
export { submitMessage, UnansweredMessage } from "./submitMessage";
