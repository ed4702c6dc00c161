export { ApolloClientContext, ApolloClientProvider } from "./ApolloClientProvider";
export {
	ApolloQueueLinkContext,
	ApolloQueueLinkProvider,
	useQueueLink,
} from "./ApolloQueueLinkProvider";
export { getRetryableClient } from "./getRetryableClient";
export { logOfflineNoteSave } from "./logOfflineNoteSave";
export * from "./objectTypes";
export {
	forgetWrite,
	isWriteWaiting,
	type StoredWrite,
	storedWrites,
	storedWritesChanged,
} from "./storedWrites";
export { useRetryableMutation } from "./useRetryableMutation";
