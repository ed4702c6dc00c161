import type { NativeSyntheticEvent, TextInput } from "react-native";

interface Changed {
	selection?: { end: number };
}

/** Where the caret stands behind what was just typed. */
export const caretOf = (change: NativeSyntheticEvent<unknown>): number | undefined =>
	(change.nativeEvent as Changed).selection?.end;

/** For a text that was rewritten while it is typed. */
export const placeCaret = (field: TextInput | null, at: number): void =>
	field?.setSelection?.(at, at);
