import { useSyncExternalStore } from "react";
import {
	countRefused,
	isLossAhead,
	isWriteWaiting,
	storedWritesChanged,
	waitingSince,
} from "./storedWrites";

const subscribe = (onChange: () => void) => {
	const changes = storedWritesChanged.subscribe(onChange);
	return () => changes.unsubscribe();
};

/** Whether the service still lacks a write of that line. */
export const useIsWriteWaiting = (serializationKey: string): boolean =>
	useSyncExternalStore(subscribe, () => isWriteWaiting(serializationKey));

/** When the first write of that line was made that the service still lacks. */
export const useWaitingSince = (serializationKey: string): string | undefined =>
	useSyncExternalStore(subscribe, () => waitingSince(serializationKey));

/** How many of that line the service has refused, until their owner has read it. */
export const useRefusedCount = (serializationKey: string): number =>
	useSyncExternalStore(subscribe, () => countRefused(serializationKey));

/** Whether the phone was too full to keep a write of that line, or that of one record in it. */
export const useIsLossAhead = (serializationKey: string, tempObjectId?: string): boolean =>
	useSyncExternalStore(subscribe, () => isLossAhead(serializationKey, tempObjectId));
