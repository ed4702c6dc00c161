import type { Haptics } from "./types";

const nothing = () => undefined;

export const haptics: Haptics = {
	success: nothing,
	error: nothing,
	listening: nothing,
	shutter: nothing,
};
