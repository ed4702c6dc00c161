import { useObserved } from "@/utils/useObserved";
import * as writes from "./storedWrites";

const followed =
	<Asked extends unknown[], Told>(read: (...asked: Asked) => Told) =>
	(...asked: Asked): Told =>
		useObserved(writes.storedWritesChanged, () => read(...asked));

export const useIsWriteWaiting = followed(writes.isWriteWaiting);
export const useWaitingSince = followed(writes.waitingSince);
export const useRefusedCount = followed(writes.countRefused);
export const useIsOnlyInMemory = followed(writes.isOnlyInMemory);
