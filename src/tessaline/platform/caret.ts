import type { NativeSyntheticEvent, TextInputInstance } from "react-native";

interface Changed {
	selection?: { end: number };
}

/** The caret's position after the last input. */
export const caretOf = (change: NativeSyntheticEvent<unknown>): number | undefined =>
	(change.nativeEvent as Changed).selection?.end;

/** Sets the caret after the text was changed during input. */
export const placeCaret = (field: TextInputInstance | null, at: number): void =>
	field?.setSelection?.(at, at);
