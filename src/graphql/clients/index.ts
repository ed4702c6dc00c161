export { setAmplitudeSessionId } from "../links";
export { createGraphQLClient } from "./createGraphQLClient";
export { DisconnectableApolloClient } from "./DisconnectableApolloClient";
export { useLazyQueryPromise } from "./useLazyQueryPromise";
export { useMissedEvents } from "./useMissedEvents";
