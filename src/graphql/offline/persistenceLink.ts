import { ApolloLink } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { finalize, takeUntil, tap } from "rxjs";
import { device } from "@/platform/device";
import { GRAPHQL_DEFAULT_HEADERS } from "@/utils/service";
import { outdateHours, signedInOwner } from "@/utils/storage";
import { isRecord } from "@/utils/typeGuards";
import { rememberAnsweredNote } from "./answeredNotes";
import { offlineContextOf, TIMER_MUTATION_SERIALIZATION_KEY } from "./objectTypes";
import type { WriteContext } from "./operationContext";
import {
	endOfRefused,
	forgetWrite,
	isToldWithStart,
	keepWrite,
	nextKey,
	type StoredWrite,
	withdrawn,
} from "./storedWrites";

const VERSION_HEADER = "X-BRISKO-GRAPHQL-VERSION";

/** They grow with each answer to such a write: lists that were asked for before are out of date. */
export const answeredWrites = { timers: 0, notes: 0 };

const underWay = new Set<string>();
/** However often the stored writes are handed over, each is under way once. */
export const isUnderWay = (key: string): boolean => underWay.has(key);

/**
 * Keeps each write on the phone, in the tick of the tap, until the service has answered it. One that the
 * service refuses stays until its owner has been told.
 */
export const createPersistenceLink = () =>
	new ApolloLink((operation, forward) => {
		const {
			storedAs,
			headers,
			serializationKey,
			owner = signedInOwner(),
			optimisticResponse,
			...rest
		} = operation.getContext() as WriteContext;
		operation.setContext({ owner });
		const context = offlineContextOf(rest);
		if (!context || !owner) return forward(operation);

		const key = storedAs ?? nextKey();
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
		if (!storedAs) keepWrite(key, write);
		underWay.add(key);
		operation.setContext({ storedAs: key });
		return forward(operation).pipe(
			tap((answer) => {
				if (serializationKey === TIMER_MUTATION_SERIALIZATION_KEY) {
					answeredWrites.timers++;
					outdateHours();
				}
				const { isOutOfReach } = operation.getContext() as WriteContext;
				const refusal = refusalOf(answer, isOutOfReach);
				if (refusal && !isToldWithStart(context))
					return keepWrite(key, { ...write, refusal, until: endOfRefused(key, write) });
				if (context.objectType === "Note") {
					answeredWrites.notes++;
					rememberAnsweredNote(answer);
				}
				forgetWrite(key);
			}),
			takeUntil(withdrawn(key)),
			finalize(() => underWay.delete(key)),
		);
	});

/**
 * What the service has against a write; nothing if it is saved. Beside the record there may be errors for
 * fields that this person may not see. Only `userErrors` are words for people.
 */
function refusalOf(
	{ errors, data }: ApolloLink.Result,
	isOutOfReach?: boolean,
): StoredWrite["refusal"] {
	const payloads = Object.values(data ?? {}).filter(isRecord);
	const userErrors = payloads.flatMap(
		(payload) => (payload.userErrors ?? []) as { message: string }[],
	);
	const hasRecord = payloads.some((payload) => Object.values(payload).some(isRecord));
	if (userErrors.length === 0 && (hasRecord || !errors?.length)) return;
	return { messages: userErrors.map(({ message }) => message), isOutOfReach };
}
