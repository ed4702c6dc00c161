export {
	initializeConnectivityTracking,
	logGraphQLOperationIfOffline,
	useConnectivityLossLogger,
} from "./connectivity";
export * from "./logging";
