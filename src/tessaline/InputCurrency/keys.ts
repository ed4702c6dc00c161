/** A field's text and its caret. The caret is undefined for text that wasn't typed. */
export interface TextAndCaret {
	text: string;
	caret?: number;
}

/** The character that a single keystroke has inserted. Undefined for pasted or autofilled text. */
export function typedKey(before: string, { text, caret = 0 }: TextAndCaret): string | undefined {
	const isOneMore = text.length === before.length + 1;
	const others = text.slice(0, Math.max(0, caret - 1)) + text.slice(caret);
	return isOneMore && others === before ? text[caret - 1] : undefined;
}

const isDeletion = (before: string, { text, caret = -1 }: TextAndCaret) =>
	caret >= 0 && before.slice(0, caret) + before.slice(caret + 1) === text;

/** The text that was typed, and the text with which the app has replaced it. */
export interface Rewriting {
	typed: TextAndCaret;
	shown: TextAndCaret;
}

/**
 * A phone may send the next key before it has applied the app's replacement of the last text. This applies that key to
 * the replaced text: if "504" was replaced by "4", then "5048" becomes "48".
 */
export function catchUp({ typed, shown }: Rewriting, next: TextAndCaret): TextAndCaret {
	const { caret: at = 0 } = typed;
	const { text, caret = 0 } = shown;
	if (typedKey(text, next) !== undefined || isDeletion(text, next)) return next;
	const key = typedKey(typed.text, next);
	if (key !== undefined && next.caret === at + 1)
		return { text: text.slice(0, caret) + key + text.slice(caret), caret: caret + 1 };
	if (isDeletion(typed.text, next) && next.caret === at - 1)
		return { text: text.slice(0, Math.max(0, caret - 1)) + text.slice(caret), caret: caret - 1 };
	return next;
}
