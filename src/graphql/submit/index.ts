export { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
export { fetchNewest } from "./fetchNewest";
export { insistOnNewest } from "./insistOnNewest";
export { submitMessage, UnansweredMessage } from "./submitMessage";
