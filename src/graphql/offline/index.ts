export { ApolloClientProvider } from "./ApolloClientProvider";
export { ApolloQueueLinkProvider } from "./ApolloQueueLinkProvider";
