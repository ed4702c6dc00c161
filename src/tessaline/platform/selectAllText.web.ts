import type { TextInputInstance } from "react-native";

/**
 * Selects the text of a newly focused field. A click sets the caret afterwards, so the selection is repeated when the
 * click ends. A timer would be wrong here: it could select text typed meanwhile.
 */
export function selectAllText(field: TextInputInstance | null): void {
	const input = field as unknown as HTMLInputElement | null;
	if (!input) return;
	input.select();
	if (!input.matches(":active")) return;
	const text = input.value;
	const repeatSelection = () => {
		// If the user has selected a part of the text, that selection stays.
		const isOnlyCaret = input.selectionStart === input.selectionEnd;
		if (document.activeElement === input && input.value === text && isOnlyCaret) input.select();
	};
	addEventListener("click", repeatSelection, { once: true, capture: true });
}
