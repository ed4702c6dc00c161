import type { Orientation } from "./types";

export const orientation: Orientation = {
	lockPortrait: () => undefined,
	unlock: () => undefined,
};
