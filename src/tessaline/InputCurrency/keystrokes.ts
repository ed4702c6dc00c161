import type { FloatSeparators } from "../context";

/** A field's text and its caret. The caret is undefined for text that wasn't typed. */
export interface TextAndCaret {
	text: string;
	caret?: number;
}

/** The character that a single keystroke has inserted. Undefined for pasted or autofilled text. */
function getTypedKey(textBefore: string, { text, caret = 0 }: TextAndCaret): string | undefined {
	const isOneLonger = text.length === textBefore.length + 1;
	const textWithoutKey = text.slice(0, Math.max(0, caret - 1)) + text.slice(caret);
	return isOneLonger && textWithoutKey === textBefore ? text[caret - 1] : undefined;
}

const isSingleDeletion = (textBefore: string, { text, caret = -1 }: TextAndCaret) =>
	caret >= 0 && textBefore.slice(0, caret) + textBefore.slice(caret + 1) === text;

/** The text that was typed, and the text with which the app has replaced it. */
interface Replacement {
	typedState: TextAndCaret;
	replacedState: TextAndCaret;
}

/**
 * A phone may send the next key before it has applied the app's replacement of the last text. This applies that key to
 * the replaced text: if "504" was replaced by "4", then "5048" becomes "48".
 */
function applyLateKey(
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

/** What the app has changed in a field by itself. The phone may not have applied it by the next key. */
export interface AppChanges {
	/** The last replacement of a typed text. */
	replacement?: Replacement;
	/** A zero that was removed on focus. */
	removedZero?: string;
}

/** What the user has changed the text to. A single key typed into `replacedText` begins a new one. */
export function getChangedState(
	reportedState: TextAndCaret,
	{ replacement, replacedText }: { replacement?: Replacement; replacedText?: string },
): TextAndCaret {
	const changedState = replacement ? applyLateKey(replacement, reportedState) : reportedState;
	const firstKey = replacedText === undefined ? undefined : getTypedKey(replacedText, changedState);
	return firstKey === undefined ? changedState : { text: firstKey, caret: 1 };
}

const getDigits = (text: string) => text.replace(/[.,\s]/g, "");

/** Keeps the caret after the same digits when separators change. */
export function moveCaret(
	{ text, caret }: TextAndCaret,
	newText: string,
	{ decimal }: FloatSeparators,
) {
	if (caret === undefined) return;
	// Digits that were hidden may reappear before the caret: "1.23" and "," become "1,234.".
	if (caret === text.length) return newText.length;
	const droppedZeroCount = /^0+(?=\d)/.exec(text)?.[0].length ?? 0;
	const digitsBeforeCaret = getDigits(text.slice(0, caret)).length - droppedZeroCount;
	let newCaret = 0;
	while (
		newCaret < newText.length &&
		getDigits(newText.slice(0, newCaret)).length < digitsBeforeCaret
	)
		newCaret++;
	const isAfterSign = /[.,]/.test(text.charAt(caret - 1)) && newText[newCaret] === decimal;
	return isAfterSign ? newCaret + 1 : newCaret;
}
