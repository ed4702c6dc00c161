import { useLayoutEffect, useRef, useState } from "react";
import type { InputTextHandle } from "../InputText";
import { type AmountRules, applyTypedText, formatAmount, type TypedAmount } from "./amount";
import { type AppChanges, getChangedState, moveCaret, type TextAndCaret } from "./keystrokes";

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

/** The props with which an `InputText` accepts an amount of money. It always shows what is stored. */
export function useTypedAmount({
	rules,
	symbol = "",
	replacesAmount = false,
	format = (stored) => formatAmount(stored, rules),
}: TypedAmountOptions) {
	const inputRef = useRef<InputTextHandle>(null);
	const [typedAmount, setTypedAmount] = useState<TypedAmount>();
	/**
	 * What the field shows, and the amount from which that was made. Only the `InputText` knows its value, and passes it to
	 * `input` at each render.
	 */
	const displayedRef = useRef<{ storedAmount?: StoredAmount; text: string }>({ text: "" });
	const appChangesRef = useRef<AppChanges>({});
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
	/** The amount to store for the field's new text. */
	const output = (fieldText = "", fieldCaret?: number) => {
		const reportedState = readField(fieldText, fieldCaret);
		const { storedAmount, text: displayedText } = displayedRef.current;
		const displayedAmount =
			typedAmount?.text === displayedText
				? typedAmount
				: { text: displayedText, value: String(storedAmount ?? "") };
		const replacesDisplayed = replacesAmount && displayedAmount !== typedAmount;
		// Ignores a key that isn't a digit.
		if (replacesDisplayed && reportedState.text === displayedText) return String(storedAmount);

		const { replacement, removedZero } = appChangesRef.current;
		const replacedText = replacesDisplayed ? displayedText : removedZero;
		const changedState = getChangedState(reportedState, { replacement, replacedText });
		const nextAmount = applyTypedText(displayedAmount, changedState.text, rules);
		setTypedAmount(nextAmount);
		appChangesRef.current = {};
		const nextFieldText = nextAmount.text && symbol + nextAmount.text;
		if (fieldText !== nextFieldText) {
			const caret = moveCaret(changedState, nextAmount.text, rules.separators);
			const replacedState = { text: nextAmount.text, caret };
			appChangesRef.current = { replacement: { typedState: reportedState, replacedState } };
			nextCaretRef.current = caret === undefined ? undefined : symbol.length + caret;
		}
		return nextAmount.value;
	};

	/** Removes a zero on focus, or it would become part of the typed amount. */
	const onFocus = () => {
		const { storedAmount, text } = displayedRef.current;
		if (replacesAmount || !text || !isZero(storedAmount)) return;
		appChangesRef.current.removedZero = text;
		setTypedAmount({ text: "", value: String(storedAmount ?? "") });
	};
	/** Shows 0 if the field is left empty, while the form's value stays empty. */
	const onBlur = () => {
		const { storedAmount } = displayedRef.current;
		appChangesRef.current = {};
		setTypedAmount((lastAmount) => {
			if (isEmpty(storedAmount)) return { text: "0", value: "" };
			if (!lastAmount?.text || replacesAmount) return undefined;
			return { text: format(lastAmount.value), value: lastAmount.value };
		});
	};
	return { ref: inputRef, transform: { input, output }, onFocus, onBlur };
}
