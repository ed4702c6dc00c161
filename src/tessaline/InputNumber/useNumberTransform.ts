import { useState } from "react";
import { useTessalineContext } from "../context";

export const NUMBER_PATTERN = /^[-+]?(([0-9]*\.[0-9]+)|([0-9]+)|([0-9]+(\.?[0-9]+)?e[-+]?[0-9]+))$/;

const unfinished = [
	/^[-+]?[0-9]*\.$/,
	/^[-+]?[0-9]+(\.?[0-9]+)?e$/,
	/^[-+]+$/,
	/^[-+]?[0-9]*\.[0-9]*0+$/,
];

/** Whether a typed number differs from its normal notation, like "1." and "1.50". */
export const shouldShowUserValue = (text: string) =>
	unfinished.some((pattern) => pattern.test(text));

const isGrouped = (text: string) => /^[-+]?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/.test(text);

type Stored = number | string | null | undefined;

/**
 * Converts typed text to a number for the form, and back. It remembers the typed text, so that "1.50" doesn't become
 * "1.5" during input, and shows it as long as it matches the current value.
 */
export function useNumberTransform(value: Stored) {
	const { decimal } = useTessalineContext().floatSeparators;
	const [typed, setTyped] = useState(String(value ?? ""));

	/** Many keypads have a comma as the decimal separator, even if the language uses it for thousands. */
	const withPoint = (text: string) =>
		decimal === "." && isGrouped(text) ? text.replaceAll(",", "") : text.replace(",", ".");
	const asWritten = (text: string) => text.replace(".", decimal);
	const plain = withPoint(typed);
	const readsAsTyped = (text: string) =>
		text !== "" && (text === plain || Number(text) === Number(plain));

	return {
		inputTransform(stored: Stored): string | undefined {
			const text = withPoint(String(stored ?? ""));
			// "1,80" may become "1,800", so it stays as typed.
			if (decimal === "." && typed.includes(",") && readsAsTyped(text)) return typed;
			if (shouldShowUserValue(plain) && readsAsTyped(text)) return asWritten(plain);
			return (NUMBER_PATTERN.test(text) ? asWritten(text) : String(stored ?? "")) || undefined;
		},
		outputTransform(text = ""): number | string {
			setTyped(text);
			const number = withPoint(text);
			return NUMBER_PATTERN.test(number) ? Number(number) : text;
		},
	};
}
