export * from "./ApolloClientProvider";
export * from "./ApolloQueueLinkProvider";
export { getRetryableClient } from "./getRetryableClient";
export * from "./objectTypes";
export { doubtOf } from "./refusalOf";
export { letGo } from "./restingStops";
export * from "./storedWrites";
export * from "./useIsWriteWaiting";
export { useRetryableMutation } from "./useRetryableMutation";
