export { fetchInTime } from "./fetchInTime";
export { isNetworkFailure, NoAnswerError } from "./isNetworkFailure";
export { isDeviceOnline, isOnline, online } from "./online";
export { DONE_UNTOLD, isLastWord, isPage, type Outcome, outcomeOf, restWanted } from "./outcome";
export { noteServiceTime, rightNow, serviceNow } from "./serviceTime";
export { showUnavailableNetworkAlert } from "./showUnavailableNetworkAlert";
