import { ApolloLink } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { finalize, takeUntil, tap } from "rxjs";
import { device } from "@/platform/device";
import { GRAPHQL_DEFAULT_HEADERS } from "@/utils/service";
import { markHoursOutdated, signedInOwner } from "@/utils/storage";
import { hasRecord } from "../links/payloads";
import { deleteOrKeepStop } from "./keptStops";
import { TIMER_MUTATION_SERIALIZATION_KEY } from "./objectTypes";
import { readOfflineContext } from "./offlineContext";
import type { WriteContext } from "./operationContext";
import { refusalMessagesOf } from "./refusalMessages";
import {
	deleteWrite,
	getStoredWrite,
	nextWriteKey,
	type StoredWrite,
	storeWrite,
} from "./storedWrites";
import { whenWriteWithdrawn } from "./withdrawnWrites";

const VERSION_HEADER = "X-BRISKO-GRAPHQL-VERSION";

const keysBeingSent = new Set<string>();
/** Whether a write is being sent, so that it isn't started a second time. */
export const isBeingSent = (key: string): boolean => keysBeingSent.has(key);

/** Stores each write as soon as it is made, until it is answered. A refused one stays until its owner is told. */
export const createPersistenceLink = () =>
	new ApolloLink((operation, forward) => {
		const {
			storedAs,
			headers,
			serializationKey,
			owner = signedInOwner(),
			optimisticResponse,
			...describedWrite
		} = operation.getContext() as WriteContext;
		operation.setContext({ owner });
		const context = readOfflineContext(describedWrite);
		if (!context || !owner) return forward(operation);

		const key = storedAs ?? nextWriteKey();
		const write: StoredWrite = {
			version: device.appVersion(),
			...owner,
			serializationKey,
			headers: {
				[VERSION_HEADER]:
					headers?.[VERSION_HEADER] ?? GRAPHQL_DEFAULT_HEADERS[VERSION_HEADER] ?? "",
			},
			operation: {
				query: print(operation.query),
				variables: operation.variables,
				operationName: operation.operationName,
			},
			optimisticResponse,
			context,
		};
		keysBeingSent.add(key);
		if (!storedAs) storeWrite(key, write);
		operation.setContext({ storedAs: key });
		return forward(operation).pipe(
			tap((result) => {
				if (serializationKey === TIMER_MUTATION_SERIALIZATION_KEY) markHoursOutdated();
				const storedWrite = getStoredWrite(key) ?? write;
				const messages = refusalMessagesOf(result);
				if (messages) {
					// Set by `attemptLink`, unless the service didn't return the note's record.
					const { before } = operation.getContext() as WriteContext;
					const isOutOfReach = context.objectType === "Note" && before === undefined;
					return storeWrite(key, { ...storedWrite, refusal: { messages, isOutOfReach } });
				}
				if (hasRecord(result)) deleteWrite(key);
				else deleteOrKeepStop(key);
			}),
			takeUntil(whenWriteWithdrawn(key)),
			finalize(() => keysBeingSent.delete(key)),
		);
	});
