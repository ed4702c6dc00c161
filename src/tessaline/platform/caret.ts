import type { NativeSyntheticEvent, TextInputInstance } from "react-native";

interface InputEventWithSelection {
	selection?: { end: number };
}

/** The caret's position after the last input. */
export const getCaret = (event: NativeSyntheticEvent<unknown>): number | undefined =>
	(event.nativeEvent as InputEventWithSelection).selection?.end;

/** Sets the caret after the text was changed during input. */
export const placeCaret = (field: TextInputInstance | null, position: number): void =>
	field?.setSelection?.(position, position);
