import { filter, firstValueFrom, map, startWith } from "rxjs";
import { storedWrites, storedWritesChanged } from "./storedWrites";

/* Whether the service still lacks writes. `serializationKey` selects those of one kind; without it, all count. */

const findWrites = (serializationKey?: string) =>
	storedWrites()
		.map(([, write]) => write)
		.filter((write) => !serializationKey || write.serializationKey === serializationKey);

/** When the oldest write was made that the service hasn't answered. */
export function writesWaitingSince(serializationKey?: string): string | undefined {
	const oldestWrite = findWrites(serializationKey).find(({ refusal }) => !refusal);
	return oldestWrite?.context.tempObjectCreatedAt;
}

/** If a write is waiting, the service's records may be out of date. */
export const isWriteWaiting = (serializationKey?: string): boolean =>
	writesWaitingSince(serializationKey) !== undefined;

/** Resolves once the service has answered all writes, or all that were made before `madeBefore`. */
export const whenWritesSent = (serializationKey?: string, madeBefore?: string) =>
	firstValueFrom(
		storedWritesChanged.pipe(
			startWith(undefined),
			map(() => writesWaitingSince(serializationKey)),
			filter((oldestWriteTime) => {
				if (!oldestWriteTime) return true;
				return madeBefore ? oldestWriteTime >= madeBefore : false;
			}),
		),
	);

/** The number of refused writes that the user hasn't been told about. */
export const countRefusedWrites = (serializationKey: string): number =>
	findWrites(serializationKey).filter(({ refusal }) => refusal && !refusal.isRead).length;
