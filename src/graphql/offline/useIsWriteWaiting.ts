import { useObservedValue } from "@/utils/useObservedValue";
import { isWriteOnlyInMemory, storedWritesChanged } from "./storedWrites";
import { countRefusedWrites, isWriteWaiting, writesWaitingSince } from "./waitingWrites";

/* The state of the stored writes, for components that must update with it. */

export const useIsWriteWaiting = (serializationKey?: string): boolean =>
	useObservedValue(storedWritesChanged, () => isWriteWaiting(serializationKey));

export const useWritesWaitingSince = (serializationKey?: string): string | undefined =>
	useObservedValue(storedWritesChanged, () => writesWaitingSince(serializationKey));

export const useRefusedWriteCount = (serializationKey: string): number =>
	useObservedValue(storedWritesChanged, () => countRefusedWrites(serializationKey));

export const useIsWriteOnlyInMemory = (serializationKey: string, tempObjectId?: string): boolean =>
	useObservedValue(storedWritesChanged, () => isWriteOnlyInMemory(serializationKey, tempObjectId));
