export { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
export { fetchNewest } from "./fetchNewest";
export { insistOnNewest } from "./insistOnNewest";
export { notSent } from "./notSent";
export { type Page, readToEnd } from "./readToEnd";
export { sendTimerWaypoints } from "./sendTimerWaypoints";
export { onChangeExpired, submitChange } from "./submitChange";
export { MessageUnconfirmedError, mayBeDone, submitMessage } from "./submitMessage";
export * from "./timerWrites";
