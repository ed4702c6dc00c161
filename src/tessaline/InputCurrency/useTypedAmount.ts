import { useLayoutEffect, useRef, useState } from "react";
import type { FloatSeparators } from "../context";
import type { InputTextHandle } from "../InputText";
import { type AmountRules, applyTypedText, formatAmount, type TypedAmount } from "./amount";
import { applyLateKey, getTypedKey, type Replacement, type TextAndCaret } from "./keystrokes";

type StoredAmount = number | string | null | undefined;

const isEmpty = (stored: StoredAmount) => stored === null || stored === undefined || stored === "";
const isZero = (stored: StoredAmount) => Number(stored ?? 0) === 0;
const isSameAmount = (one: StoredAmount, other: StoredAmount) =>
	String(one ?? "") === String(other ?? "") || Number(one ?? 0) === Number(other ?? 0);

interface TypedAmountOptions {
	rules: AmountRules;
	/** Shown before the digits, as part of the text. */
	symbol?: string;
	/** The first key after focusing replaces the whole amount, wherever the caret is. */
	replacesAmount?: boolean;
	format?: (stored: StoredAmount) => string;
}

const getDigits = (text: string) => text.replace(/[.,\s]/g, "");

/** Keeps the caret after the same digits when separators change. */
function moveCaret({ text, caret }: TextAndCaret, newText: string, { decimal }: FloatSeparators) {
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

/** The props with which an `InputText` accepts an amount of money. It always shows what is stored. */
export function useTypedAmount({
	rules,
	symbol = "",
	replacesAmount = false,
	format = (stored) => formatAmount(stored, rules),
}: TypedAmountOptions) {
	const inputRef = useRef<InputTextHandle>(null);
	const [typedAmount, setTypedAmount] = useState<TypedAmount>();
	/** What the field shows, and the amount from which that was made. */
	const displayedRef = useRef<{ storedAmount?: StoredAmount; text: string }>({ text: "" });
	/** A zero that was removed on focus. The phone may still show it at the next key. */
	const removedZeroRef = useRef<string>(undefined);
	/** The app's last change of the typed text, which the phone may not have applied by the next key. */
	const replacementRef = useRef<Replacement>(undefined);
	/** Where the caret belongs after the next render. */
	const nextCaretRef = useRef<number>(undefined);
	useLayoutEffect(() => {
		if (nextCaretRef.current !== undefined) inputRef.current?.placeCaret(nextCaretRef.current);
		nextCaretRef.current = undefined;
	});

	const removeSymbol = (text: string) =>
		symbol ? text.replace(symbol, "").replace(/[^\d.,]/g, "") : text;

	/** The field's text for the stored amount. */
	const input = (storedAmount: StoredAmount) => {
		const text =
			typedAmount && isSameAmount(storedAmount, typedAmount.value)
				? typedAmount.text
				: format(storedAmount);
		displayedRef.current = { storedAmount, text };
		return text && symbol + text;
	};
	/** The field's state as the phone reports it, without the symbol. */
	const readField = (fieldText: string, fieldCaret: number | undefined): TextAndCaret => ({
		text: removeSymbol(fieldText),
		caret:
			fieldCaret === undefined ? undefined : removeSymbol(fieldText.slice(0, fieldCaret)).length,
	});
	/** What the user has changed the text to. A single key typed into `replacedText` begins a new amount. */
	const getChangedState = (reportedState: TextAndCaret, replacedText: string | undefined) => {
		const changedState = replacementRef.current
			? applyLateKey(replacementRef.current, reportedState)
			: reportedState;
		const firstKey =
			replacedText === undefined ? undefined : getTypedKey(replacedText, changedState);
		return firstKey === undefined ? changedState : { text: firstKey, caret: 1 };
	};
	/** The amount to store for the field's new text. */
	const output = (fieldText = "", fieldCaret?: number) => {
		const reportedState = readField(fieldText, fieldCaret);
		const { storedAmount, text: displayedText } = displayedRef.current;
		const replacesDisplayed = replacesAmount && typedAmount?.text !== displayedText;
		// Ignores a key that isn't a digit.
		if (replacesDisplayed && reportedState.text === displayedText) return String(storedAmount);
		const replacedText = replacesDisplayed ? displayedText : removedZeroRef.current;
		const changedState = getChangedState(reportedState, replacedText);
		removedZeroRef.current = undefined;

		const previousAmount =
			typedAmount?.text === displayedText
				? typedAmount
				: { text: displayedText, value: String(storedAmount ?? "") };
		const nextAmount = applyTypedText(previousAmount, changedState.text, rules);
		replacementRef.current = undefined;
		const nextFieldText = nextAmount.text && symbol + nextAmount.text;
		if (fieldText !== nextFieldText) {
			const movedCaret = moveCaret(changedState, nextAmount.text, rules.separators);
			replacementRef.current = {
				typedState: reportedState,
				replacedState: { text: nextAmount.text, caret: movedCaret },
			};
			nextCaretRef.current = movedCaret === undefined ? undefined : symbol.length + movedCaret;
		}
		setTypedAmount(nextAmount);
		return nextAmount.value;
	};

	/** Removes a zero on focus, or it would become part of the typed amount. */
	const onFocus = () => {
		const { storedAmount, text } = displayedRef.current;
		if (replacesAmount || !text || !isZero(storedAmount)) return;
		removedZeroRef.current = text;
		setTypedAmount({ text: "", value: String(storedAmount ?? "") });
	};
	/** Shows 0 if the field is left empty, while the form's value stays empty. */
	const onBlur = () => {
		const { storedAmount } = displayedRef.current;
		removedZeroRef.current = undefined;
		replacementRef.current = undefined;
		setTypedAmount((lastAmount) => {
			if (isEmpty(storedAmount)) return { text: "0", value: "" };
			if (!lastAmount?.text || replacesAmount) return undefined;
			return { text: format(lastAmount.value), value: lastAmount.value };
		});
	};
	return { ref: inputRef, transform: { input, output }, onFocus, onBlur };
}
