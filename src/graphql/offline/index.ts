export { ApolloClientContext, ApolloClientProvider } from "./ApolloClientProvider";
export {
	ApolloQueueLinkContext,
	ApolloQueueLinkProvider,
	useQueueLink,
} from "./ApolloQueueLinkProvider";
export { getRetryableClient } from "./getRetryableClient";
export { logOfflineNoteSave } from "./logOfflineNoteSave";
export * from "./objectTypes";
export { doubtOf } from "./refusalOf";
export {
	forgetWrite,
	keepWrite,
	type StoredWrite,
	sendAnew,
	storedWrites,
	storedWritesChanged,
	takeBackUnsent,
} from "./storedWrites";
export {
	clockEndOf,
	type RunningTimer,
	sendTimerWaypoints,
	TEMP_TIMESHEET_PREFIX,
	timerWriteContext,
	visitTimerStart,
	visitTimerStop,
} from "./timerWrites";
export {
	useIsLossAhead,
	useIsWriteWaiting,
	useRefusedCount,
	useWaitingSince,
} from "./useIsWriteWaiting";
export { useRetryableMutation } from "./useRetryableMutation";
export { whenWritesSent } from "./whenWritesSent";
