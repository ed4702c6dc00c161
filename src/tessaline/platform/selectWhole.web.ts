import type { TextInput } from "react-native";

/**
 * Selects the text of a field that has just got the focus. A click puts the caret after that: what it has
 * undone is done again as it ends. Nothing waits for a timer, which would select what was typed meanwhile.
 */
export function selectWhole(field: TextInput | null): void {
	const input = field as unknown as HTMLInputElement | null;
	if (!input) return;
	input.select();
	if (!input.matches(":active")) return;
	const text = input.value;
	const again = () => {
		// Whoever drags over some figures means these.
		const isOnlyCaret = input.selectionStart === input.selectionEnd;
		if (document.activeElement === input && input.value === text && isOnlyCaret) input.select();
	};
	addEventListener("click", again, { once: true, capture: true });
}
