export { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
export { fetchNewest } from "./fetchNewest";
export { insistOnNewest } from "./insistOnNewest";
export { readToEnd } from "./readToEnd";
export { sendTimerWaypoints } from "./sendTimerWaypoints";
export { submitMessage, UnansweredMessage } from "./submitMessage";
export * from "./timerWrites";
