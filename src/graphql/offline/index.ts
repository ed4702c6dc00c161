export * from "./ApolloClientProvider";
export * from "./ApolloQueueLinkProvider";
export { getRetryableClient } from "./getRetryableClient";
export * from "./objectTypes";
export { doubtOf } from "./refusalOf";
export { letGo } from "./restingStops";
export {
	forgetWrite,
	keepWrite,
	type StoredWrite,
	sendAnew,
	storedWrites,
	storedWritesChanged,
	takeBackUnsent,
	whenWritesSent,
} from "./storedWrites";
export * from "./useIsWriteWaiting";
export { useRetryableMutation } from "./useRetryableMutation";
