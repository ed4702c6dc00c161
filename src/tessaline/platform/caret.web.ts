import type { NativeSyntheticEvent, TextInput } from "react-native";

/** Where the caret stands behind what was just typed. */
export const caretOf = (change: NativeSyntheticEvent<unknown>): number | undefined =>
	(change.target as unknown as HTMLInputElement).selectionEnd ?? undefined;

/** For a text that was rewritten while it is typed: browsers put the caret behind its last character. */
export function placeCaret(field: TextInput | null, at: number): void {
	const input = field as unknown as HTMLInputElement;
	if (document.activeElement === input) input.setSelectionRange(at, at);
}
