export { fetchWithTimeout } from "./fetchWithTimeout";
export { isNetworkFailure, NoResponseError } from "./isNetworkFailure";
export { isDeviceOnline, isOnline, onlineStatus } from "./onlineStatus";
export {
	DONE_WITHOUT_RESULT,
	getRetryAfterMs,
	isFinalResponse,
	isHtmlPage,
	type Outcome,
	outcomeOf,
} from "./outcome";
export { correctedNow, serviceNow, updateServiceTime } from "./serviceTime";
export { showUnavailableNetworkAlert } from "./showUnavailableNetworkAlert";
