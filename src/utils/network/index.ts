export { fetchInTime } from "./fetchInTime";
export { isNetworkFailure } from "./isNetworkFailure";
export { isDeviceOnline, isOnline, online } from "./online";
export { noteServiceTime, serviceNow } from "./serviceTime";
export { showUnavailableNetworkAlert } from "./showUnavailableNetworkAlert";
