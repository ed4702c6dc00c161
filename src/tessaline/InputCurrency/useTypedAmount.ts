import { useLayoutEffect, useRef, useState } from "react";
import type { FloatSeparators } from "../context";
import type { InputTextHandle } from "../InputText";
import { type AmountRules, formatAmount, type TypedAmount, typeAmount } from "./amount";
import { catchUp, type Rewriting, type TextAndCaret, typedKey } from "./keys";

type Stored = number | string | null | undefined;

const isEmpty = (stored: Stored) => stored === null || stored === undefined || stored === "";
const isZero = (stored: Stored) => Number(stored ?? 0) === 0;
const isSameAmount = (one: Stored, other: Stored) =>
	String(one ?? "") === String(other ?? "") || Number(one ?? 0) === Number(other ?? 0);

interface TypedAmountOptions {
	rules: AmountRules;
	/** Shown before the digits, as part of the text. */
	symbol?: string;
	/** The first key after focusing replaces the whole amount, wherever the caret is. */
	isTypedAnew?: boolean;
	format?: (stored: Stored) => string;
}

const figures = (text: string) => text.replace(/[.,\s]/g, "");

/** Keeps the caret after the same digits when separators change. */
function moveCaret({ text, caret }: TextAndCaret, shown: string, { decimal }: FloatSeparators) {
	if (caret === undefined) return;
	// Digits that were hidden may reappear before the caret: "1.23" and "," become "1,234.".
	if (caret === text.length) return shown.length;
	const droppedZeros = /^0+(?=\d)/.exec(text)?.[0].length ?? 0;
	const before = figures(text.slice(0, caret)).length - droppedZeros;
	let at = 0;
	while (at < shown.length && figures(shown.slice(0, at)).length < before) at++;
	return /[.,]/.test(text.charAt(caret - 1)) && shown[at] === decimal ? at + 1 : at;
}

/** The props with which an `InputText` accepts an amount of money. It always shows what is stored. */
export function useTypedAmount({
	rules,
	symbol = "",
	isTypedAnew = false,
	format = (stored) => formatAmount(stored, rules),
}: TypedAmountOptions) {
	const ref = useRef<InputTextHandle>(null);
	const [typed, setTyped] = useState<TypedAmount>();
	const current = useRef<{ stored?: Stored; text: string }>({ text: "" });
	/** A zero that was removed on focus. The phone may still show it at the next key. */
	const oldText = useRef<string>(undefined);
	const rewriting = useRef<Rewriting>(undefined);
	const caret = useRef<number>(undefined);
	useLayoutEffect(() => {
		if (caret.current !== undefined) ref.current?.placeCaret(caret.current);
		caret.current = undefined;
	});

	const figuresOf = (text: string) =>
		symbol ? text.replace(symbol, "").replace(/[^\d.,]/g, "") : text;

	const input = (stored: Stored) => {
		const text = typed && isSameAmount(stored, typed.value) ? typed.text : format(stored);
		current.current = { stored, text };
		return text && symbol + text;
	};
	const output = (field = "", at?: number) => {
		const told: TextAndCaret = {
			text: figuresOf(field),
			caret: at === undefined ? undefined : figuresOf(field.slice(0, at)).length,
		};
		const { stored, text: shown } = current.current;
		const isOld = isTypedAnew && typed?.text !== shown;
		// Ignores a key that isn't a digit.
		if (isOld && told.text === shown) return String(stored);
		const old = isOld ? shown : oldText.current;
		let change = rewriting.current ? catchUp(rewriting.current, told) : told;
		const key = old === undefined ? undefined : typedKey(old, change);
		if (key !== undefined) change = { text: key, caret: 1 };
		oldText.current = undefined;

		const before = typed?.text === shown ? typed : { text: shown, value: String(stored ?? "") };
		const next = typeAmount(before, change.text, rules);
		rewriting.current = undefined;
		if (field !== (next.text && symbol + next.text)) {
			const moved = moveCaret(change, next.text, rules.separators);
			rewriting.current = { typed: told, shown: { text: next.text, caret: moved } };
			caret.current = moved === undefined ? undefined : symbol.length + moved;
		}
		setTyped(next);
		return next.value;
	};

	/** Removes a zero on focus, or it would become part of the typed amount. */
	const onFocus = () => {
		const { stored, text } = current.current;
		if (isTypedAnew || !text || !isZero(stored)) return;
		oldText.current = text;
		setTyped({ text: "", value: String(stored ?? "") });
	};
	/** Shows 0 if the field is left empty, while the form's value stays empty. */
	const onBlur = () => {
		const { stored } = current.current;
		oldText.current = undefined;
		rewriting.current = undefined;
		setTyped((last) => {
			if (isEmpty(stored)) return { text: "0", value: "" };
			return last?.text && !isTypedAnew
				? { text: format(last.value), value: last.value }
				: undefined;
		});
	};
	return { ref, transform: { input, output }, onFocus, onBlur };
}
