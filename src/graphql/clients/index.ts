export { setAmplitudeSessionId } from "../links";
export { createGraphQLClient, DisconnectableApolloClient } from "./createGraphQLClient";
export { useMissedNews } from "./useMissedNews";
