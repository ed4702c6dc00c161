export { setAmplitudeSessionId } from "../links";
export { createGraphQLClient, DisconnectableApolloClient } from "./createGraphQLClient";
export { useLazyQueryPromise } from "./useLazyQueryPromise";
export { useMissedEvents } from "./useMissedEvents";
