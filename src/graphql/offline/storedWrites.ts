import { filter, firstValueFrom, map, Subject, startWith } from "rxjs";
import {
	isSameOwner,
	type Owner,
	PERSISTED_OPERATION_PREFIX,
	signedInOwner,
	storage,
	storeEssential,
} from "@/utils/storage";
import type { OfflineContext } from "./objectTypes";
import type { SendAttempt } from "./operationContext";

interface Refusal {
	/** Messages for the user, the service's codes, and the codes of `DecisionReason`. */
	messages: string[];
	/** The record that the write belongs to was deleted, so the write can't be offered there again. */
	isOutOfReach?: boolean;
	/** The user has read the refusal, and may still want to reuse the content. */
	isRead?: boolean;
}

/** A stored write that the service hasn't answered. It contains no token. */
export interface StoredWrite extends Owner {
	/** The version of the app that stored the write. */
	version: string;
	/** The document is stored as text, which needs a fifth of the space. */
	operation: { query: string; variables: Record<string, unknown>; operationName?: string };
	/** The schema version of the document, which an updated app must still send. */
	headers: Record<string, string>;
	serializationKey?: string;
	/** Shown until the service answers, also after a restart. */
	optimisticResponse?: Record<string, unknown>;
	context: OfflineContext;
	/** Set once the write has been sent, even if the connection failed. */
	sending?: SendAttempt;
	/** Set if the service has refused the write, or for a stop that is kept for `resendKeptStops`. */
	refusal?: Refusal;
	/** Reserves space for `sending`. If that couldn't be stored on a full phone, the write could be sent twice. */
	room?: string;
}
/** Enough for `sending`, except for a long list in its `before`. */
const ROOM_FOR_SENDING = " ".repeat(120);

const numberInKey = (key: string) => Number(key.slice(PERSISTED_OPERATION_PREFIX.length + 1));
let lastNumber = 0;

const writeChanges = new Subject<void>();

/** Writes that didn't fit into the phone's full storage. They are only sent while the app runs. */
const unstoredWrites = new Map<string, StoredWrite>();
const allKeys = () => [
	...new Set([...storage.getGraphQLOperationKeys(), ...unstoredWrites.keys()]),
];

export const getStoredWrite = (key: string): StoredWrite | undefined =>
	unstoredWrites.get(key) ?? storage.readObject(key);

/** Whether a write with this key would be lost if the app ended now. `tempObjectId` limits this to one record. */
export const isWriteOnlyInMemory = (serializationKey: string, tempObjectId?: string): boolean =>
	[...unstoredWrites].some(
		([key, { serializationKey: otherSerializationKey, context }]) =>
			otherSerializationKey === serializationKey &&
			(!tempObjectId || ("tempObjectId" in context && context.tempObjectId === tempObjectId)) &&
			!storage.readString(key),
	);

/** Emits whenever a stored write is added, changed or removed. */
export const storedWritesChanged = writeChanges.asObservable();

/** The signed-in user's writes, in the order in which they were made, even if the phone's clock has changed. */
export function storedWrites(
	isIncluded: (key: string) => boolean = () => true,
): [key: string, write: StoredWrite][] {
	const owner = signedInOwner();
	return allKeys()
		.filter(isIncluded)
		.flatMap((key): [string, StoredWrite][] => {
			const write = getStoredWrite(key);
			return write?.operation && isSameOwner(write, owner) ? [[key, write]] : [];
		})
		.sort(([one], [other]) => numberInKey(one) - numberInKey(other));
}

/** The writes with this key, or all. */
const writesWithKey = (serializationKey?: string) =>
	storedWrites()
		.map(([, write]) => write)
		.filter((write) => !serializationKey || write.serializationKey === serializationKey);

/** When the oldest unacknowledged write with this key was made. */
export const writesWaitingSince = (serializationKey?: string): string | undefined =>
	writesWithKey(serializationKey).find(({ refusal }) => !refusal)?.context.tempObjectCreatedAt;

/** Whether the service still lacks a write with this key. If so, its records may be out of date. */
export const isWriteWaiting = (serializationKey?: string): boolean =>
	writesWaitingSince(serializationKey) !== undefined;

/** Resolves once the service has answered all writes with this key, or all that were made before `madeBefore`. */
export const whenWritesSent = (serializationKey?: string, madeBefore = "") =>
	firstValueFrom(
		writeChanges.pipe(
			startWith(undefined),
			map(() => writesWaitingSince(serializationKey)),
			filter(
				(oldestWriteTime) =>
					!oldestWriteTime || (madeBefore !== "" && oldestWriteTime >= madeBefore),
			),
		),
	);

/** The number of refused writes with this key that the user hasn't been told about. */
export const countRefusedWrites = (serializationKey: string): number =>
	writesWithKey(serializationKey).filter(({ refusal }) => refusal && !refusal.isRead).length;

/** The storage key of a new write. Its number determines the order. */
export function nextWriteKey(): string {
	lastNumber = Math.max(lastNumber, ...allKeys().map(numberInKey).filter(Number.isFinite));
	return `${PERSISTED_OPERATION_PREFIX}-${++lastNumber}`;
}

export function storeWrite(key: string, write: StoredWrite): void {
	const needsRoom = !write.sending && !write.refusal;
	const isStored = storeEssential(key, {
		...write,
		room: needsRoom ? ROOM_FOR_SENDING : undefined,
	});
	if (isStored) unstoredWrites.delete(key);
	else unstoredWrites.set(key, write);
	writeChanges.next();
}

/** Stores when the write was sent last. Without an attempt, it counts as never sent. */
export function storeSendAttempt(key: string, sending?: SendAttempt): void {
	const write = getStoredWrite(key);
	if (!write) return;
	storeWrite(key, { ...write, sending });
	// On a full phone, at least the time is stored: otherwise the write could be sent twice.
	if (unstoredWrites.has(key) && sending)
		storeEssential(key, { ...write, room: undefined, sending: { at: sending.at } });
}

/** Sends a refused or kept write again, as if it had never been sent. */
export function resendWrite(key: string): void {
	const write = getStoredWrite(key);
	if (!write) return;
	const context = { ...write.context, isWanted: true };
	storeWrite(key, { ...write, context, refusal: undefined, sending: undefined });
}

export function deleteWrite(key: string): void {
	unstoredWrites.delete(key);
	storage.remove(key);
	writeChanges.next();
}

const withdrawnKeys = new Subject<string>();
/** Emits when this write isn't to be sent any more, to cancel its operation. */
export const whenWriteWithdrawn = (key: string) =>
	withdrawnKeys.pipe(filter((other) => other === key));

/** Ends the operation of a write that can't be sent. Its owner is told, as if the service had refused it. */
export function refuseWrite(key: string, messages: string[]): void {
	const write = getStoredWrite(key);
	if (!write || write.refusal) return;
	storeWrite(key, { ...write, refusal: { messages } });
	withdrawnKeys.next(key);
}

/**
 * Removes the latest write that matches `isOfRecord`, if it has this type and was never sent. Returns whether it did.
 * A change that is undone before anybody else has seen it needn't be sent at all.
 */
export function withdrawUnsentWrite(
	objectType: OfflineContext["objectType"],
	isOfRecord: (write: StoredWrite) => boolean,
): boolean {
	const [key, write] = storedWrites().findLast(([, one]) => !one.refusal && isOfRecord(one)) ?? [];
	if (!key || write?.sending || write?.context.objectType !== objectType) return false;
	deleteWrite(key);
	withdrawnKeys.next(key);
	return true;
}
