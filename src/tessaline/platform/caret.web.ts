/**
 * Browsers put the caret behind the last character when a field's text is rewritten while it is typed,
 * so that the next digit lands in the wrong place. This keeps its distance from the end.
 */
export function keepCaret(typed: string, shown: string): void {
	const input = document.activeElement;
	if (typed === shown || !(input instanceof HTMLInputElement)) return;
	let fromEnd = typed.length - (input.selectionEnd ?? typed.length);
	if (fromEnd === 0) return;
	// A deleted group sign comes back at once; the next press of the key should delete the digit before.
	if (shown.length === typed.length + 1 && shown.replace(/\D/g, "") === typed.replace(/\D/g, "")) {
		fromEnd++;
	}
	queueMicrotask(() => {
		const caret = Math.max(0, shown.length - fromEnd);
		input.setSelectionRange(caret, caret);
	});
}
