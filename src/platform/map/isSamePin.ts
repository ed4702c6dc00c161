import type { Pin } from "./types";

export interface PinProps {
	pin: Pin;
	/** Always the same function. */
	onPress: (key: string) => void;
}

/** A change of one pin draws that one: the others neither blink nor cost anything. */
export const isSamePin = ({ pin: a }: PinProps, { pin: b }: PinProps): boolean =>
	a.key === b.key && a.version === b.version && a.zIndex === b.zIndex && a.label === b.label;
