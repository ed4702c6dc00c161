import { useObserved } from "@/utils/useObserved";
import {
	countRefusedWrites,
	isWriteOnlyInMemory,
	isWriteWaiting,
	storedWritesChanged,
	writesWaitingSince,
} from "./storedWrites";

/* The state of the stored writes, for components that must update with it. */

export const useIsWriteWaiting = (serializationKey?: string): boolean =>
	useObserved(storedWritesChanged, () => isWriteWaiting(serializationKey));

export const useWritesWaitingSince = (serializationKey?: string): string | undefined =>
	useObserved(storedWritesChanged, () => writesWaitingSince(serializationKey));

export const useRefusedWriteCount = (serializationKey: string): number =>
	useObserved(storedWritesChanged, () => countRefusedWrites(serializationKey));

export const useIsWriteOnlyInMemory = (serializationKey: string, tempObjectId?: string): boolean =>
	useObserved(storedWritesChanged, () => isWriteOnlyInMemory(serializationKey, tempObjectId));
