/** A field's text and its caret. The caret is undefined for text that wasn't typed. */
export interface TextAndCaret {
	text: string;
	caret?: number;
}

/** The character that a single keystroke has inserted. Undefined for pasted or autofilled text. */
export function getTypedKey(
	textBefore: string,
	{ text, caret = 0 }: TextAndCaret,
): string | undefined {
	const isOneLonger = text.length === textBefore.length + 1;
	const textWithoutKey = text.slice(0, Math.max(0, caret - 1)) + text.slice(caret);
	return isOneLonger && textWithoutKey === textBefore ? text[caret - 1] : undefined;
}

const isSingleDeletion = (textBefore: string, { text, caret = -1 }: TextAndCaret) =>
	caret >= 0 && textBefore.slice(0, caret) + textBefore.slice(caret + 1) === text;

/** The text that was typed, and the text with which the app has replaced it. */
export interface Replacement {
	typedState: TextAndCaret;
	replacedState: TextAndCaret;
}

/**
 * A phone may send the next key before it has applied the app's replacement of the last text. This applies that key to
 * the replaced text: if "504" was replaced by "4", then "5048" becomes "48".
 */
export function applyLateKey(
	{ typedState, replacedState }: Replacement,
	nextState: TextAndCaret,
): TextAndCaret {
	const { caret: typedCaret = 0 } = typedState;
	const { text, caret = 0 } = replacedState;
	if (getTypedKey(text, nextState) !== undefined || isSingleDeletion(text, nextState))
		return nextState;
	const key = getTypedKey(typedState.text, nextState);
	if (key !== undefined && nextState.caret === typedCaret + 1)
		return { text: text.slice(0, caret) + key + text.slice(caret), caret: caret + 1 };
	if (isSingleDeletion(typedState.text, nextState) && nextState.caret === typedCaret - 1)
		return { text: text.slice(0, Math.max(0, caret - 1)) + text.slice(caret), caret: caret - 1 };
	return nextState;
}
