import { useSyncExternalStore } from "react";
import * as writes from "./storedWrites";

const subscribe = (onChange: () => void) => {
	const changes = writes.storedWritesChanged.subscribe(onChange);
	return () => changes.unsubscribe();
};

const followed =
	<Asked extends unknown[], Told>(read: (...asked: Asked) => Told) =>
	(...asked: Asked): Told =>
		useSyncExternalStore(subscribe, () => read(...asked));

export const useIsWriteWaiting = followed(writes.isWriteWaiting);
export const useWaitingSince = followed(writes.waitingSince);
export const useRefusedCount = followed(writes.countRefused);
export const useIsOnlyInMemory = followed(writes.isOnlyInMemory);
