import type { ApolloLink } from "@apollo/client";
import { BASE_URI } from "@/utils/service";
import { createBackgroundTaskHttpLink } from "../clients/createBackgroundTaskHttpLink";
import { createNewestResultLink } from "../clients/createNewestResultLink";
import { createRoundTripLink } from "../clients/createRoundTripLink";
import { createAmplitudeLink, createAuthLink, createErrorLink, createSardineLink } from "../links";
import { createAttemptLink } from "./attemptLink";
import { createNoteFilesLink } from "./noteFiles";
import { createOneTabLink } from "./oneTabLink";
import { createOwnerLink } from "./ownerLink";
import { createPersistenceLink } from "./persistenceLink";
import type { QueueLink } from "./QueueLink";
import { createRetryLink, RETRY_LINK } from "./retryLink";
import { createSerializingLink } from "./serializingLink";

/**
 * The links of an operation that may wait, in order. It is stored before it enters the queue. The error link only
 * sees the final result. The links after the retry link run for each attempt, above all to get a valid token.
 */
export const createRetryableSteps = (queueLink: QueueLink): ApolloLink[] => [
	createNewestResultLink(),
	createAmplitudeLink(),
	createPersistenceLink(),
	createErrorLink(),
	queueLink,
	createNoteFilesLink(),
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
