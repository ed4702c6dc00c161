/** A text of a field, and where its caret stands: unknown for what wasn't typed. */
export interface TextAndCaret {
	text: string;
	caret?: number;
}

/** What was put into a text by one key. A pasted or filled-in text comes as a whole. */
export function typedKey(before: string, { text, caret = 0 }: TextAndCaret): string | undefined {
	const isOneMore = text.length === before.length + 1;
	const others = text.slice(0, Math.max(0, caret - 1)) + text.slice(caret);
	return isOneMore && others === before ? text[caret - 1] : undefined;
}

const isDeletion = (before: string, { text, caret = -1 }: TextAndCaret) =>
	caret >= 0 && before.slice(0, caret) + before.slice(caret + 1) === text;

/** A text that the phone had, and what the app has made of it. */
export interface Rewriting {
	typed: TextAndCaret;
	shown: TextAndCaret;
}

/**
 * A phone tells of the next key before it has heard how the last text was rewritten. That key belongs where
 * the last one went: "504" was made a "4", so "5048" is a "48".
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
