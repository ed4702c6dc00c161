import type { Pin } from "./types";

export interface PinProps {
	pin: Pin;
	/** Always the same function. */
	onPress: (key: string) => void;
}

/** Lets a change of one pin render only that pin, so that the others don't flicker. */
export const isSamePin = ({ pin: a }: PinProps, { pin: b }: PinProps): boolean =>
	a.key === b.key && a.version === b.version && a.zIndex === b.zIndex && a.label === b.label;
