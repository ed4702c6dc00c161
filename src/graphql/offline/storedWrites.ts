import { Subject } from "rxjs";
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
/** Emits whenever a stored write is added, changed or removed. */
export const storedWritesChanged = writeChanges.asObservable();

/** Writes that didn't fit into the phone's full storage. They are only sent while the app runs. */
const unstoredWrites = new Map<string, StoredWrite>();
const allKeys = () => [
	...new Set([...storage.getGraphQLOperationKeys(), ...unstoredWrites.keys()]),
];

export const getStoredWrite = (key: string): StoredWrite | undefined =>
	unstoredWrites.get(key) ?? storage.readObject(key);

/** Whether a write with this key would be lost if the app ended now. `tempObjectId` limits this to one record. */
export const isWriteOnlyInMemory = (serializationKey: string, tempObjectId?: string): boolean =>
	[...unstoredWrites].some(([key, write]) => {
		if (write.serializationKey !== serializationKey) return false;
		if (tempObjectId && tempObjectIdOf(write) !== tempObjectId) return false;
		// An earlier state of the write may still be in the storage.
		return !storage.readString(key);
	});

const tempObjectIdOf = ({ context }: StoredWrite): string | undefined =>
	"tempObjectId" in context ? context.tempObjectId : undefined;

/** The signed-in user's writes, in the order in which they were made, even if the phone's clock has changed. */
export function storedWrites(
	isIncluded: (key: string) => boolean = () => true,
): [key: string, write: StoredWrite][] {
	const owner = signedInOwner();
	const writes: [key: string, write: StoredWrite][] = [];
	for (const key of allKeys().filter(isIncluded)) {
		const write = getStoredWrite(key);
		if (write?.operation && isSameOwner(write, owner)) writes.push([key, write]);
	}
	return writes.sort(([key], [otherKey]) => numberInKey(key) - numberInKey(otherKey));
}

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
	// On a full phone, at least the time is stored. Without it, the write would count as never sent after a restart, and
	// would be sent again.
	if (unstoredWrites.has(key) && sending) {
		storeEssential(key, { ...write, room: undefined, sending: { at: sending.at } });
	}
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
