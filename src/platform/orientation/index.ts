import { lockAsync, OrientationLock } from "expo-screen-orientation";
import type { Orientation } from "./types";

export const orientation: Orientation = {
	lockPortrait: () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined),
};
