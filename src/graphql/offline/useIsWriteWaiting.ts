import { useSyncExternalStore } from "react";
import { isWriteWaiting, storedWritesChanged } from "./storedWrites";

const subscribe = (onChange: () => void) => {
	const changes = storedWritesChanged.subscribe(onChange);
	return () => changes.unsubscribe();
};

/** Whether the service still lacks a write of that line. */
export const useIsWriteWaiting = (serializationKey: string): boolean =>
	useSyncExternalStore(subscribe, () => isWriteWaiting(serializationKey));
