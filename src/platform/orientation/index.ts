import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";
import type { Orientation } from "./types";

export const orientation: Orientation = {
	lockPortrait: () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined),
	// The phone's default follows the owner's own switch.
	unlock: () => void unlockAsync().catch(() => undefined),
};
