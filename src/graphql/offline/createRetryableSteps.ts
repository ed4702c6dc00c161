import type { ApolloLink } from "@apollo/client";
import { BASE_URI } from "@/utils/service";
import { createBackgroundTaskHttpLink } from "../clients/createBackgroundTaskHttpLink";
import { createRoundTripLink } from "../clients/createRoundTripLink";
import { createAmplitudeLink, createAuthLink, createErrorLink, createSardineLink } from "../links";
import { createAttemptLink } from "./attemptLink";
import { createOneTabLink } from "./oneTabLink";
import { createOwnerLink } from "./ownerLink";
import { createPersistenceLink } from "./persistenceLink";
import type { QueueLink } from "./QueueLink";
import { createRetryLink, RETRY_LINK } from "./retryLink";
import { createSerializingLink } from "./serializingLink";

/**
 * The way of an operation that may wait. Before the queue it is kept on the phone; the error step sees
 * only how it ends. Behind the retry stands all that each attempt needs anew, above all a fresh token.
 */
export const createRetryableSteps = (queueLink: QueueLink): ApolloLink[] => [
	createAmplitudeLink(),
	createPersistenceLink(),
	createErrorLink(),
	queueLink,
	createSerializingLink(),
	createOneTabLink(),
	createRetryLink({ maxOnlineAttempts: RETRY_LINK.MAX_ONLINE_ATTEMPTS }),
	createAttemptLink(),
	createAuthLink(),
	createOwnerLink(),
	createRoundTripLink(),
	createSardineLink(),
	createBackgroundTaskHttpLink(BASE_URI),
];
