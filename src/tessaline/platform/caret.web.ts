import type { NativeSyntheticEvent, TextInputInstance } from "react-native";

/** The caret's position after the last input. */
export const getCaret = (event: NativeSyntheticEvent<unknown>): number | undefined =>
	(event.target as unknown as HTMLInputElement).selectionEnd ?? undefined;

/** Sets the caret after the text was changed during input: browsers would move it to the end. */
export function placeCaret(field: TextInputInstance | null, position: number): void {
	const input = field as unknown as HTMLInputElement;
	if (document.activeElement === input) input.setSelectionRange(position, position);
}
