import { filter, type Observable, Subject } from "rxjs";
import type { OfflineContext } from "./objectTypes";
import {
	deleteWrite,
	getStoredWrite,
	type StoredWrite,
	storedWrites,
	storeWrite,
} from "./storedWrites";

const withdrawnKeys = new Subject<string>();

/** Emits when this write isn't to be sent any more, to cancel its operation. */
export const whenWriteWithdrawn = (key: string): Observable<string> =>
	withdrawnKeys.pipe(filter((withdrawnKey) => withdrawnKey === key));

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
	const waitingWrites = storedWrites().filter(([, { refusal }]) => !refusal);
	const latestWrite = waitingWrites.findLast(([, write]) => isOfRecord(write));
	if (!latestWrite) return false;
	const [key, { sending, context }] = latestWrite;
	if (sending || context.objectType !== objectType) return false;
	deleteWrite(key);
	withdrawnKeys.next(key);
	return true;
}
