export * from "./ApolloClientProvider";
export * from "./ApolloQueueLinkProvider";
export { getRetryableClient } from "./getRetryableClient";
export * from "./objectTypes";
export { doubtOf } from "./refusalOf";
export {
	forgetWrite,
	keepWrite,
	letGo,
	type StoredWrite,
	sendAnew,
	storedWrites,
	storedWritesChanged,
	takeBackUnsent,
	whenWritesSent,
} from "./storedWrites";
export * from "./useIsWriteWaiting";
export { useRetryableMutation } from "./useRetryableMutation";
