import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";
import type { Orientation } from "./types";

export const orientation: Orientation = {
	lockPortrait: () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined),
	// Respects the user's own rotation lock.
	unlock: () => void unlockAsync().catch(() => undefined),
};
