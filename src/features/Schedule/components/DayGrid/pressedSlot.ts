import { toOutgoingDate } from "@/utils/format";
import { createListeners } from "@/utils/listeners";

export const NO_SLOT = -1;

/** Called with hours since midnight in steps of a half, and with `NO_SLOT` when the finger is lifted. */
export type OnPressSlot = (index: number) => void;

interface SlotPosition {
	/** Hours since midnight; `NO_SLOT` if none is pressed. */
	index: number;
	/** The index of its column. */
	column: number;
}

/** The pressed slot, outside the grid's state: a touch must not rerender a day. */
export interface PressedSlot {
	readonly value: SlotPosition;
	subscribe(listener: () => void): () => void;
}

export function createPressedSlot() {
	const { subscribe, notify } = createListeners();
	return {
		value: { index: NO_SLOT, column: 0 } as SlotPosition,
		subscribe,
		set(value: SlotPosition) {
			this.value = value;
			notify();
		},
	};
}

/** When the slot begins on that day, by the clock in the account's time zone. */
export function getSlotStart(date: Date, index: number, timeZone: string): Date {
	const slotStart = new Date(
		date.getFullYear(),
		date.getMonth(),
		date.getDate(),
		Math.floor(index),
		(index % 1) * 60,
	);
	return toOutgoingDate(timeZone)(slotStart);
}
