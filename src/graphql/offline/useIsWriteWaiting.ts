import { useObserved } from "@/utils/useObserved";
import * as writes from "./storedWrites";

const followed =
	<Asked extends unknown[], Told>(read: (...asked: Asked) => Told) =>
	(...asked: Asked): Told =>
		useObserved(writes.storedWritesChanged, () => read(...asked));

export const useIsWriteWaiting = followed(writes.isWriteWaiting);
export const useWritesWaitingSince = followed(writes.writesWaitingSince);
export const useRefusedWriteCount = followed(writes.countRefusedWrites);
export const useIsWriteOnlyInMemory = followed(writes.isWriteOnlyInMemory);
