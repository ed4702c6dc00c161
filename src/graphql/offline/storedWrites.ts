import { filter, firstValueFrom, map, Subject, startWith } from "rxjs";
import {
	isSameOwner,
	keep,
	type Owner,
	PERSISTED_OPERATION_PREFIX,
	signedInOwner,
	storage,
} from "@/utils/storage";
import type { OfflineContext } from "./objectTypes";
import type { Sending } from "./operationContext";

interface Refusal {
	/** Words for people, codes of the service, and what only the writer can decide. */
	messages: string[];
	/** What the write belongs to is gone: nobody finds it there again. */
	isOutOfReach?: boolean;
	/** Its owner knows, and may still want what he wrote. */
	isRead?: boolean;
}

/** A write that the service hasn't answered, as the phone keeps it. It holds no token. */
export interface StoredWrite extends Owner {
	/** Of the app that stored it. */
	version: string;
	/** The document as text: as an object it would take five times the room. */
	operation: { query: string; variables: Record<string, unknown>; operationName?: string };
	/** The schema that the document was written against, for an app that has moved on. */
	headers: Record<string, string>;
	serializationKey?: string;
	/** What the phone shows until the service answers, after a restart too. */
	optimisticResponse?: Record<string, unknown>;
	context: OfflineContext;
	/** Once it has left the phone, if only towards a broken line. */
	sending?: Sending;
	/** The service has refused it. A clock's end that found nothing rests as one that has been read. */
	refusal?: Refusal;
	/** Held free until it leaves, which must find room on a full phone as well: else it is sent twice. */
	room?: string;
}
/** For `sending`, but not for a long list of what was there before. */
const ROOM = " ".repeat(120);

const numberOf = (key: string) => Number(key.slice(PERSISTED_OPERATION_PREFIX.length + 1));
let last = 0;

const changes = new Subject<void>();

/** Writes that the phone's full store couldn't take: they go out as long as the app runs. */
const inMemory = new Map<string, StoredWrite>();
const allKeys = () => [...new Set([...storage.getGraphQLOperationKeys(), ...inMemory.keys()])];

export const getStoredWrite = (key: string): StoredWrite | undefined =>
	inMemory.get(key) ?? storage.readObject(key);

/** Whether a write of that line, or of one record in it, would be lost with the end of the app. */
export const isOnlyInMemory = (serializationKey: string, tempObjectId?: string): boolean =>
	[...inMemory].some(
		([key, { serializationKey: line, context }]) =>
			line === serializationKey &&
			(!tempObjectId || ("tempObjectId" in context && context.tempObjectId === tempObjectId)) &&
			!storage.readString(key),
	);

/** Tells when a write begins or ends to wait, and when one is refused. */
export const storedWritesChanged = changes.asObservable();

/** The writes of the signed-in person in the order of the taps; the phone's clock may be set back. */
export function storedWrites(
	isWanted: (key: string) => boolean = () => true,
): [key: string, write: StoredWrite][] {
	const owner = signedInOwner();
	return allKeys()
		.filter(isWanted)
		.flatMap((key): [string, StoredWrite][] => {
			const write = getStoredWrite(key);
			return write?.operation && isSameOwner(write, owner) ? [[key, write]] : [];
		})
		.sort(([one], [other]) => numberOf(one) - numberOf(other));
}

/** Of one line, or of all. */
const writesOf = (serializationKey?: string) =>
	storedWrites()
		.map(([, write]) => write)
		.filter((write) => !serializationKey || write.serializationKey === serializationKey);

/** When the first write of that line was made that the service still lacks. */
export const waitingSince = (serializationKey?: string): string | undefined =>
	writesOf(serializationKey).find(({ refusal }) => !refusal)?.context.tempObjectCreatedAt;

/** Whether the service still lacks a write of that line, so that what it says may be out of date. */
export const isWriteWaiting = (serializationKey?: string): boolean =>
	waitingSince(serializationKey) !== undefined;

/** Settles once the service has every write of that line, or all that were made before a time, however long that takes. */
export const whenWritesSent = (serializationKey?: string, madeBefore = "") =>
	firstValueFrom(
		changes.pipe(
			startWith(undefined),
			map(() => waitingSince(serializationKey)),
			filter((since) => !since || (madeBefore !== "" && since >= madeBefore)),
		),
	);

/** How many of that line the service has refused, until their owner has read it. */
export const countRefused = (serializationKey: string): number =>
	writesOf(serializationKey).filter(({ refusal }) => refusal && !refusal.isRead).length;

/** The key under which a new write is kept. Its number is the place in the order. */
export function nextKey(): string {
	last = Math.max(last, ...allKeys().map(numberOf).filter(Number.isFinite));
	return `${PERSISTED_OPERATION_PREFIX}-${++last}`;
}

export function keepWrite(key: string, write: StoredWrite): void {
	const hasLeft = Boolean(write.sending || write.refusal);
	if (keep(key, { ...write, room: hasLeft ? undefined : ROOM })) inMemory.delete(key);
	else inMemory.set(key, write);
	changes.next();
}

export function noteSending(key: string, sending?: Sending): void {
	const write = getStoredWrite(key);
	if (!write) return;
	keepWrite(key, { ...write, sending });
	if (inMemory.has(key) && sending)
		keep(key, { ...write, room: undefined, sending: { at: sending.at } });
}

/** Its writer wants it all the same: it goes out as if it had never left. */
export function sendAnew(key: string): void {
	const write = getStoredWrite(key);
	if (!write) return;
	const context = { ...write.context, isWanted: true };
	keepWrite(key, { ...write, context, refusal: undefined, sending: undefined });
}

export function forgetWrite(key: string): void {
	inMemory.delete(key);
	storage.remove(key);
	changes.next();
}

const withdrawals = new Subject<string>();
/** Ends the operation of a write that its writer has taken back. */
export const withdrawn = (key: string) => withdrawals.pipe(filter((other) => other === key));

/**
 * Takes back the last write of a line that `isOfRecord` finds, if it hasn't left the phone and is of that
 * kind; answers whether it did. What was done and undone before anybody else heard of it never happened.
 */
export function takeBackUnsent(
	objectType: OfflineContext["objectType"],
	isOfRecord: (write: StoredWrite) => boolean,
): boolean {
	const [key, write] = storedWrites().findLast(([, one]) => !one.refusal && isOfRecord(one)) ?? [];
	if (!key || write?.sending || write?.context.objectType !== objectType) return false;
	forgetWrite(key);
	withdrawals.next(key);
	return true;
}
